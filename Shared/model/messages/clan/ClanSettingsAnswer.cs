/*
 * Returns the clan's settings: join conditions, a dismiss flag and the deputy's rights.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanSettingsAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.CLAN_SETTINGS_ANSWER;
    public override int RequestType => MessageTypes.CLAN_SETTINGS_REQUEST;

    public bool AvailableJoin { get; set; }
    public int CallerLevel { get; set; }
    /// <summary>
    /// Typed as in ClanInfoAnswer, whereas ClanCallerRankRequest sends the rank as an int.
    /// </summary>
    [Text(TextKind.Id)] public ProfileRank CallerRank { get; set; }
    public bool Dismiss { get; set; }
    public ClanRights DeputyRights { get; set; }
}

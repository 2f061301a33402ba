using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanSettingsAnswer : ConfirmationMessage
{
    public override int Type => 2049;

    public bool AvailableJoin { get; set; }
    public int CallerLevel { get; set; }
    public ProfileRank CallerRank { get; set; }
    public ClanRights DeputyRights { get; set; }
    public bool Dismiss { get; set; }
}

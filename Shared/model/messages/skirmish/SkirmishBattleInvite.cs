/*
 * Delivers a skirmish invitation along with a PublicProfile.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInvite : OutgoingMessage
{
    /// <summary>
    /// Leaves Profile null, so the caller must set it before a reader relies on it.
    /// </summary>
    public SkirmishBattleInvite()
    {
    }

    public SkirmishBattleInvite(PublicProfile profile)
    {
        Profile = profile;
    }

    public override int Type => MessageTypes.SKIRMISH_BATTLE_INVITE;

    public PublicProfile Profile { get; set; }
}

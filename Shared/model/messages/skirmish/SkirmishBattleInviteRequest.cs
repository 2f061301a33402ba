/*
 * Asks to invite the player in Profile, answered by SkirmishBattleInviteAnswer.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInviteRequest : Message
{
    public override int Type => MessageTypes.SKIRMISH_BATTLE_INVITE_REQUEST;

    public PublicProfile Profile { get; set; }
}

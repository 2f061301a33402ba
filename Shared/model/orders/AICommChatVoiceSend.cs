/*
 * Stores a player's voice chat settings in the side and announces them with a command; each order
 * replaces all four stored values.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>How a player takes part in the voice chat.</summary>
public partial class AICommChatVoiceSend : AIComm
{
    public override int Type => 5542;

    public bool LabaClose { get; set; }
    public int MemberId { get; set; }
    public bool MemberIdChanged { get; set; }
    public bool MicClose { get; set; }
    public string OpenId { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        if (side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        side.VoiceMemberId = MemberId;
        side.VoiceMicClose = MicClose;
        side.VoiceLabaClose = LabaClose;
        side.OpenId = OpenId;
        // The command gets the side, not the single values, so they have to be stored before.
        // MemberIdChanged isn't stored and goes along separately.
        battle.CommandAdd.addCommandChatVoiceSend(side, MemberIdChanged);
        return SUCCESS;
    }
}

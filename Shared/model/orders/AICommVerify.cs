/*
 * Compares the client's values for the start of the battle with battle.Verify, and logs one line
 * with both when anything differs. The line is built up by add and addChests, which also say
 * whether they met a difference. A difference doesn't change the result: only an unknown side
 * gives an error.
 */
using System.Text;
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>How a client saw the start of the battle. A difference goes to the log.</summary>
public partial class AICommVerify : AIComm
{
    public override int Type => 5702;
    public override bool ToBeCalculated => false;

    public BattleVerify Verify { get; set; }

    public override short execute(Battle battle)
    {
        if (findSide(battle) == null)
        {
            return ERROR_INVALID_SIDE;
        }

        if (battle.BotCrc != 0)
        {
            return SUCCESS;
        }

        BattleVerify own = battle.Verify;
        BattleVerify theirs = Verify ?? new BattleVerify();
        var text = new StringBuilder($"BattleVerify for side {SideId}: ");
        // The single | runs every comparison even after a difference, so that the line is
        // complete; || would stop at the first.
        bool differs = add(text, "time ", own.Timestart, theirs.Timestart)
            | add(text, "rand1 ", own.Randompos, theirs.Randompos)
            | add(text, "rand2 ", own.Randompos2, theirs.Randompos2)
            | addChests(text, own, theirs);
        if (differs)
        {
            battle.Logger.error(text.ToString());
        }

        return SUCCESS;
    }

    /// <summary>
    /// Equal values are written too: 5 and 7 give "5 != 7", 5 and 5 give "5 = 5".
    /// </summary>
    private static bool add(StringBuilder text, string label, int own, int theirs)
    {
        text.Append($"{label}{own}{(own == theirs ? " = " : " != ")}{theirs}, ");
        return own != theirs;
    }

    private static bool addChests(StringBuilder text, BattleVerify own, BattleVerify theirs)
    {
        List<int> ids = theirs.ChestsId ?? [];
        List<Coordinate> places = theirs.ChestsCoord ?? [];
        bool differs = own.ChestsId.Count != ids.Count;
        text.Append("chests: ");
        if (differs)
        {
            text.Append($"size {own.ChestsId.Count} != {ids.Count}, ");
        }

        // Covers the common length only; with 3 own chests and 2 of the client, the third shows
        // just in the size.
        for (int i = 0; i < own.ChestsId.Count && i < ids.Count; i++)
        {
            text.Append($"id {own.ChestsId[i]}");
            if (own.ChestsId[i] != ids[i])
            {
                text.Append($" != {ids[i]} ");
                differs = true;
            }

            Offset place = own.ChestsCoord[i];
            // A place that the client lacks is written as (-1,-1).
            Offset other = i < places.Count && places[i] != null ? places[i] : new Offset(-1, -1);
            text.Append($"({place.X},{place.Y}{(place == other ? ") = (" : ") != (")}{other.X},{other.Y}), ");
            differs |= place != other;
        }

        return differs;
    }
}

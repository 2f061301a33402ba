/*
 * Checks a chat message and passes it on as a command. execute tests the sender, the cell and the
 * length of the text, then numbers the marker if the message points at a cell.
 */
using static com.stonecrow.vyr.entities.battle.aicomm.AICommErrorCodes;

namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>A message of a player or an observer, which may point at a cell.</summary>
public partial class AICommChatMessageSend : AIComm
{
    private const int LastPlayer = 10;
    private const int LongestText = 200;
    private const short NoCell = -1;

    public override int Type => 5540;

    public short CellX { get; set; }
    public short CellY { get; set; }
    public sbyte ChatStyle { get; set; }
    public int ReceiverSideId { get; set; }
    public string SenderName { get; set; }
    public int StringId { get; set; }
    public int SubstringId { get; set; }
    public string Text { get; set; }

    public override short execute(Battle battle)
    {
        BattleSide side = findSide(battle);
        // Only ids up to 10 need a side. For higher ones side may be null from here on.
        if (SideId <= LastPlayer && side == null)
        {
            return ERROR_INVALID_SIDE;
        }

        // A -1 in either coordinate means that there is no cell, and the map isn't asked.
        bool points = CellX != NoCell && CellY != NoCell;
        if (points && !CheckAndCalc.isInside(battle.Map, CellX, CellY))
        {
            return ERROR_INVALID_COORDINATE;
        }

        // A missing text passes, as a comparison with null is false; 200 characters pass, 201
        // don't.
        if (Text?.Length > LongestText)
        {
            return ERROR_NC_INVALID_TEXT;
        }

        // Markers are counted per alliance and raised before use, so after 4 comes 5. The test of
        // SideId also keeps a null side from being read.
        int marker = points && SideId <= LastPlayer ? ++battle.Alliances[side.Alliance].ChatMarkerIndex : 0;
        battle.CommandAdd.addCommandChatMessageSend(
            SideId, StringId, SubstringId, marker, CellX, CellY, Text, ChatStyle, SenderName, ReceiverSideId);
        return SUCCESS;
    }
}

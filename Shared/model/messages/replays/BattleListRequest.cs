/*
 * Asks for the battle list that BattleListAnswer returns; declares no fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleListRequest : Message
{
    public override int Type => MessageTypes.BATTLE_LIST_REQUEST;
}

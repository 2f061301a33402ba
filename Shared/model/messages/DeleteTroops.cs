/*
 * Lists troops to delete as Troop objects, whereas AddTroops uses types.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class DeleteTroops : OutgoingMessage
{
    public override int Type => 1023;

    public List<Troop> Values { get; set; }
}

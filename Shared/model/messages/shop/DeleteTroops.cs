/*
 * Announces deleted troops as Troop objects, where AddTroops sends counts.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class DeleteTroops : OutgoingMessage
{
    public override int Type => MessageTypes.DELETED_TROOPS;

    public List<Troop> Values { get; set; }
}

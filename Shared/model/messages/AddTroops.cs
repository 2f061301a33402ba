/*
 * Delivers troops to add, keyed by type with an integer each.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddTroops : OutgoingMessage
{
    public override int Type => 1022;

    public OrderedDictionary<TroopType, int> Values { get; set; }
}

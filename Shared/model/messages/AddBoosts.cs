/*
 * Delivers boosts to add, keyed by type with an integer each.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddBoosts : OutgoingMessage
{
    public override int Type => 1020;

    public OrderedDictionary<BoostType, int> Values { get; set; }
}

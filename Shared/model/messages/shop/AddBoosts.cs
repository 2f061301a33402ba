/*
 * Announces added boosts as a count per BoostType.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddBoosts : OutgoingMessage
{
    public override int Type => MessageTypes.ADDED_BOOSTS;

    public OrderedDictionary<BoostType, int> Values { get; set; }

    /// <summary>
    /// Hands the map to ArrayUtils.toStringCounts, as AddTroops does.
    /// </summary>
    public string valuesToString() => ArrayUtils.toStringCounts(Values);
}

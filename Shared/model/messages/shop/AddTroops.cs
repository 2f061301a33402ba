/*
 * Announces added troops as a count per TroopType.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class AddTroops : OutgoingMessage
{
    public override int Type => MessageTypes.ADDED_TROOPS;

    public OrderedDictionary<TroopType, int> Values { get; set; }

    /// <summary>
    /// Shares its formatting with AddBoosts, so a format change affects both.
    /// </summary>
    public string valuesToString() => ArrayUtils.toStringCounts(Values);
}

/*
 * Serializable matching data, not a message: a profile and its previous opponents as ints.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class TourMatchingCondition : StoneCrowSerializable
{
    public Profile Author { get; set; }
    public List<int> PreviousOpponents { get; set; }
}

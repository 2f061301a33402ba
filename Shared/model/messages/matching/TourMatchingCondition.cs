/*
 * Bundles a profile with the ids of its earlier opponents for tournament matching.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class TourMatchingCondition : PlainRecord
{
    [Text(TextKind.Profile)] public Profile Author { get; set; }
    public List<int> PreviousOpponents { get; set; }
}

/*
 * Copies arrays item by item through cloneMe, so that a copied command can change its items
 * without touching the source's. An empty array gives an empty one.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

/// <summary>Copies of the arrays that script commands hold; an absent array stays absent.</summary>
internal static class GAICopy
{
    /// <summary>
    /// The items themselves must be present: a null among the unit sets throws.
    /// </summary>
    public static GAIUnitSet[] of(GAIUnitSet[] items) =>
        items == null ? null : Array.ConvertAll(items, static item => item.cloneMe());

    public static GAICoordinate[] of(GAICoordinate[] items) =>
        items == null ? null : Array.ConvertAll(items, static item => item.cloneMe());

    public static Coordinate[] of(Coordinate[] items) =>
        items == null ? null : Array.ConvertAll(items, static item => item.cloneMe());

    public static FlagJumpSide[] of(FlagJumpSide[] items) =>
        items == null ? null : Array.ConvertAll(items, static item => item.cloneMe());
}

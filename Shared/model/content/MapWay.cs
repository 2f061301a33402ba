using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.content;

/// <summary>A way that troops take between two starts of a map, by land or by water.</summary>
public sealed record MapWay(int From, int To, bool Water, Coordinate[] Points);

/*
 * Pairs a clan with its rating value, stored as a long.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class RatingPublicClan : StoneCrowSerializable
{
    public PublicClan Clan { get; set; }
    public long Value { get; set; }
}

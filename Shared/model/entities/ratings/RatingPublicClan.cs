/*
 * Puts a clan in a rating with its value, a long where RatingPublicProfile has an int.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class RatingPublicClan : PlainRecord
{
    public RatingPublicClan()
    {
    }

    public RatingPublicClan(PublicClan clan, long value)
    {
        Clan = clan;
        Value = value;
    }

    public PublicClan Clan { get; set; }
    public long Value { get; set; }
}

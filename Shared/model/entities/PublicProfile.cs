/*
 * Holds the part of a player's profile that ratings, matchmaking lists and accounts refer to;
 * Profile derives from it and adds balances and upgrades. Level, Rank and Clan are object
 * references, so they can be null until assigned.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class PublicProfile : Entity
{
    public override int EntityType => 74;

    public Avatar Avatar { get; set; }
    public PublicClan Clan { get; set; }
    public CommunityLinks CommunityLinks { get; set; }
    public Country Country { get; set; }
    public int Experience { get; set; }
    public Fraction Fraction { get; set; }
    public int Language { get; set; }
    public ProfileLevel Level { get; set; }
    public List<ProfileMedal> Medals { get; set; }
    public string Name { get; set; }
    public bool PrivacyOpen { get; set; }
    public ProfileRank Rank { get; set; }
    public bool ShowPremium { get; set; }
    public int Stars { get; set; }
    public sbyte WinratioCurrent { get; set; }
    public sbyte WinratioTotal { get; set; }
}

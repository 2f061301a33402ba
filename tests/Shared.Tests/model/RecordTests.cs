/*
 * Pins how several model records copy themselves, look up values and guard their setters. The
 * tests are independent and share no state: they build records in memory, act on them once or
 * twice and read the properties back. Where copying is tested, identity checks tell which parts a
 * copy owns and which it shares with its source.
 */
using com.stonecrow;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.entities.uw;

namespace Shared.Tests.model;

public class RecordTests
{
    [Fact]
    public void AWindowIsCopiedInDepth()
    {
        // Three different element classes are used so that a copy that flattened them to their
        // base class would be noticed.
        var window = new UniversalWindow
        {
            wId = 7,
            Background = new UWBackground { Url = ["a"] },
            Elements =
            [
                new UWELabelScrollable { Text = "news", X = 3, TextColor = new UWColor(255, 0, 128, 255) },
                new UWEButtonBuy { ShowDiscount = true, Action = new UWActionBuy { Goods = new Goods() } },
                new UWEReward { Rewards = [new()] },
            ],
        };

        var copy = window.cloneMe();

        Assert.Equivalent(window, copy, strict: true);
        Assert.Equal(window.Elements.Select(element => element.GetType()), copy.Elements.Select(element => element.GetType()));
        // The copy is changed and the source read again: a shared list would show two entries, and
        // a shared colour would show 1 instead of the 0 given as second constructor argument.
        copy.Background.Url.Add("b");
        copy.Elements[0].TextColor.TextColorG = 1;
        Assert.Single(window.Background.Url);
        Assert.Equal(0, window.Elements[0].TextColor.TextColorG);
        // Goods is the exception to the deep copy: both windows point to the same instance, so
        // changing it through one shows in the other.
        Assert.Same(((UWActionBuy)((UWEButton)window.Elements[1]).Action).Goods, ((UWActionBuy)((UWEButton)copy.Elements[1]).Action).Goods);
        Assert.Null(new UniversalWindow().cloneMe().Elements);
    }

    /// <summary>
    /// The trailing numbers are players per alliance and need not add up to the total: seats of 2
    /// and 3 give CONFIGURATION2x1, whose total is 3.
    /// </summary>
    [Theory]
    [InlineData(MissionPlayersConfiguration.CONFIGURATION1x1, 1, 2, 2, 1, 2)]
    [InlineData(MissionPlayersConfiguration.CONFIGURATION2x2, 2, 2, 4, 2, 2)]
    [InlineData(MissionPlayersConfiguration.CONFIGURATION2x1, 2, 2, 3, 2, 3)]
    [InlineData(MissionPlayersConfiguration.CONFIGURATION1x1x1, 1, 3, 3, 1, 1, 1)]
    [InlineData(MissionPlayersConfiguration.CONFIGURATION1x1x1x1, 1, 4, 4, 1)]
    public void BattlesAreSeatedByTheirAlliances(int configuration, int sideSize, int alliances, int players, params int[] seats)
    {
        var seated = seats
            .Select(count => new BattleAllianceDescription { Players = [.. new Player[count]] })
            .ToList();

        Assert.Equal(configuration, MissionPlayersConfiguration.getConfiguration(seated));
        Assert.Equal(sideSize, MissionPlayersConfiguration.sideSize(configuration));
        Assert.Equal(alliances, MissionPlayersConfiguration.allianceSize(configuration));
        Assert.Equal(players, MissionPlayersConfiguration.sizeAmount(configuration));
    }

    [Fact]
    public void AnUnknownSeatingIsRefused()
    {
        // Assert.Throws wants the exact exception type, so the two lookups must keep refusing the
        // same number 3 with different exceptions.
        var error = Assert.Throws<ArgumentException>(() => MissionPlayersConfiguration.allianceSize(3));
        Assert.Equal("invalid players configuration3", error.Message);
        Assert.Throws<StoneCrowRunTimeException>(() => MissionPlayersConfiguration.sizeAmount(3));
    }

    [Fact]
    public void OnlyTheClientIsHeldToTheRanksOfMembers()
    {
        var member = new ClanParticipant { Rank = ClanParticipant.RANK_LEGENDARY };

        // A refused assignment must leave the old rank in place, while StoredRank takes the same 8
        // unchecked and Rank then returns it.
        Assert.Throws<StoneCrowRunTimeException>(() => member.Rank = 8);
        Assert.Throws<StoneCrowRunTimeException>(() => member.Rank = ClanParticipant.RANK_CASTAWAY);
        Assert.Equal(ClanParticipant.RANK_LEGENDARY, member.Rank);

        member.StoredRank = 8;
        Assert.Equal(8, member.Rank);
    }

    [Fact]
    public void CopiesOfAPlayerShareItsRecords()
    {
        var source = new PublicProfile(5) { Name = "ann", Medals = [], Language = 3, PrivacyOpen = true };
        var copy = new PublicProfile(source);

        Assert.Equal((5, "ann"), (copy.Id, copy.Name));
        Assert.Same(source.Medals, copy.Medals);
        Assert.Equal((0, false), (copy.Language, copy.PrivacyOpen));
    }

    [Fact]
    public void AnAvatarKeepsItsOwnElements()
    {
        // The rename comes after construction, so it would reach the avatar if the constructor
        // kept the reference.
        var head = new AvatarElement(1, 0, "head", 2, 3);
        var avatar = new Avatar(head, new AvatarElement(2, 1, "sky", 0, 0));
        head.Name = "other";

        Assert.Equal((1, "head", 2, 3), (avatar.Head.Id, avatar.Head.Name, avatar.Head.Atlas, avatar.Head.Vip));
    }

    [Fact]
    public void ALeagueIsOpenOrNot()
    {
        // Reading does not return what was set: 5 comes back as 1, and an unset league as 0.
        Assert.Equal(1, new ProfileRank { League = 5 }.League);
        Assert.Equal(0, new ProfileRank().League);
    }
}

using com.stonecrow.vyr.content;

namespace Shared.Tests.content.campaign;

/// <summary>Every mission yields to a plain way of playing it, for both factions, and none to waiting.</summary>
public class CampaignTests
{
    /// <summary>Like a person, the scripted player may need another go; so a small change of a price doesn't fail here.</summary>
    private const int Tries = 6;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    public static TheoryData<int> Missions => [.. Content.Missions.Values.Where(mission => mission.Gai != null).Select(mission => mission.Id)];

    [Theory]
    [MemberData(nameof(Missions))]
    public void A_mission_is_won_with_all_its_objectives_by_playing(int id)
    {
        var tries = Enumerable.Range(1, Tries).Select(seed => Playthrough.Of(Content, Content.Missions[id], seed));

        Assert.Contains(tries, battle => battle is { IsWon: true, HasAllAims: true });
    }

    [Theory]
    [MemberData(nameof(Missions))]
    public void A_mission_is_not_won_by_waiting(int id) => Assert.False(Playthrough.Of(Content, Content.Missions[id], seed: 1, waits: true).IsWon);
}

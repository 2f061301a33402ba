/*
 * Takes a mission from request to report. A start request is checked by the campaign rules, then
 * the battle hall gets a plan with the player, computer participants and Book as its callback.
 * Book rates the outcome, stores a win in the profile, pays the player and notes the mission in
 * untold. When the player next arrives, TellProgress removes that note and sends the stored result
 * with the next region's lock.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages.missions;
using LocalServer.Chats;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Campaigns;

/// <summary>Starts missions and books them: one star for a win, two within the mission's time, three with all side objectives too.</summary>
internal sealed class Campaign(World world, BattleHall battles, Chat chat)
{
    /// <summary>
    /// Faction names follow one another from here: fraction 1 has text 100, fraction 2 text 101.
    /// </summary>
    private const int FirstFactionName = 100, FirstVictoryText = 45050;

    private readonly CampaignRules rules = world.Content.Campaign;

    /// <summary>The mission that an account has played since its client last heard of the campaign.</summary>
    private readonly Dictionary<int, MissionDescription> untold = [];

    /// <summary>Before the popups, so that a result's window finds the campaign as it is now.</summary>
    public void Register(Requests requests)
    {
        requests.Handle<JoinToPvEMissionRequest, JoinToPvEMissionAnswer>((player, request) => Start(player, request.Mission?.Id));
        // A replay passes the same checks as a fresh start; with no earlier mission the id is
        // null, which FindOpen refuses.
        requests.Handle<ReplayPvEMissionRequest, JoinToPvEMissionAnswer>((player, _) => Start(player, player.Profile.LastMission));
        // Regions open by stars only.
        requests.Handle<BuyEpisodeUnlockRequest, BuyEpisodeUnlockAnswer>((_, _) => throw new Refusal(BuyEpisodeUnlockAnswer.STATUS_INVALID_PRICE));
        requests.Command("GET_PASS_MISSION", (player, _) => ListWon(player.Profile));
        requests.Command("GET_MISSION_REWARD", Claim);
        requests.Command("GET_PROFILE_COMMON_INFO", (player, _) => new JsonObject { ["totalStars"] = CampaignRules.StarsOf(player.Profile) });
        world.Arrived += TellProgress;
    }

    private JoinToPvEMissionAnswer Start(Player player, int? missionId)
    {
        // Comes first, so that a refusal leaves LastMission and presence untouched.
        var mission = rules.FindOpen(player.Profile, missionId);
        var own = world.Describe(player.Profile);
        player.Profile.LastMission = mission.Id;
        world.Presence.Take(player.AccountId, this);
        var others = BattleSeat.Of(mission, own.Fraction.Id).Select((seat, index) => new Participant(
            null,
            world.Describe(Likeness.OfComputer(index + 1, world.Content.Battle.Texts[FirstFactionName + seat.Fraction - 1], seat.Fraction, own)),
            seat.Alliance));
        // The player fills the first seat himself, in alliance 0, so the first computer is
        // dropped.
        battles.Start(new BattlePlan(mission, BattleTypes.PVE, [new Participant(player.AccountId, own, 0), .. others.Skip(1)], Book));
        return new JoinToPvEMissionAnswer();
    }

    private void Book(BattleOutcome outcome)
    {
        var (account, mission) = (world.Accounts[outcome.AccountId], outcome.Plan.Mission);
        // Must come before Keep raises the stored best, or no star would count as new; the
        // first-victory test below needs the old state too.
        var result = Rate(outcome, account.Profile.Missions.GetValueOrDefault(mission.Id) ?? new WonMission());
        if (outcome.IsWon && !account.Profile.Missions.ContainsKey(mission.Id))
            chat.Channels.Announce(FirstVictoryText, account.Profile.Name, outcome.Results.Duration / BookedResult.TicksOfSecond, mission.Name);
        if (outcome.IsWon)
            Keep(account.Profile, mission, result);
        // A defeat has no stars and adds zero to both balances. Experience is paid for each win,
        // credits only for new stars.
        world.Balances.Add(account, Balance.Credits, result.Credits);
        world.Balances.Add(account, Balance.Experience, result.ExperienceIn(mission));
        world.Deeds.NoteBattle(account.Profile, outcome, result.Stars);
        untold[account.Id] = mission;
        world.Popups.Add(account, result);
    }

    /// <summary>Credits are paid for each star once.</summary>
    private static BookedMission Rate(BattleOutcome outcome, WonMission best)
    {
        var (mission, results) = (outcome.Plan.Mission, (PvEBattleResults)outcome.Results);
        bool[] aims = [.. mission.AimXp.Select((_, index) => results.Aims?.ElementAtOrDefault(index) == true)];
        bool isInTime = results.Duration <= mission.TimeMax * BookedResult.TicksOfMinute;
        // Objectives count only within the time: all of them reached too late still give one star.
        // A mission without any gives three for a timely win.
        int stars = !outcome.IsWon ? 0 : !isInTime ? 1 : aims.Contains(false) ? 2 : WonMission.AllStars;
        // With Credits1 at 200, a first win with one star pays 100; three stars later pay (3 - 1)
        // * 200 / 2 = 200, and a weaker repeat pays 0.
        return new(mission.Id, results.Duration, stars, aims, Credits: Math.Max(stars - best.Stars, 0) * mission.Credits1 / 2, best.Experience);
    }

    private static void Keep(PlayerProfile profile, MissionDescription mission, BookedMission result)
    {
        // Reached for wins only, so an id in Missions means a won mission; the opening of later
        // missions rests on that.
        var best = profile.Missions[mission.Id] = profile.Missions.GetValueOrDefault(mission.Id) ?? new WonMission();
        best.Times++;
        best.Stars = Math.Max(best.Stars, result.Stars);
        best.Experience = Math.Max(best.Experience, result.ExperienceIn(mission));
        // Objectives add up over wins, but three stars need them all in one battle.
        best.Objectives = [.. result.Aims.Select((isReached, index) => isReached || best.Objectives.ElementAtOrDefault(index))];
    }

    private void TellProgress(Player player)
    {
        if (!untold.Remove(player.AccountId, out var mission))
            return;
        player.Send(new MissionResultNotification(CampaignRules.ResultOf(player.Profile, mission)));
        player.Send(new SetNextEpisodeInfo(rules.LockOf(player.Profile)));
    }

    private static JsonObject ListWon(PlayerProfile profile) => new()
    {
        ["missions"] = new JsonArray([.. profile.Missions.Keys.Order().Select(id => (JsonNode)id)]),
        ["rewards"] = new JsonArray([.. profile.Missions.Where(won => won.Value.IsRewardClaimed).Select(won => (JsonNode)won.Key)]),
        ["hardMissions"] = new JsonArray(),
        ["hardRewards"] = new JsonArray(),
    };

    private JsonNode Claim(Player player, JsonNode parameters)
    {
        int id = parameters.Number("missionId");
        if (parameters.Number("difficult") != 0
            || player.Profile.Missions.GetValueOrDefault(id) is not { Stars: WonMission.AllStars, IsRewardClaimed: false } won)
            throw new Refusal("There is no reward to claim.");
        var mission = world.Content.Battle.Missions[id];
        // Makes the check above refuse a second claim.
        won.IsRewardClaimed = true;
        world.Balances.Add(player.Account, Balance.Credits, mission.Credits1);
        world.Balances.Add(player.Account, Balance.Experience, mission.Exp);
        return new JsonObject { ["missionId"] = id, ["difficult"] = 0 };
    }
}

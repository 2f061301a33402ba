/*
 * Deals a commander his contracts for the day, pays for them and for the streak, and tells clients
 * of progress. The day is kept in the profile, and Today is the way to it: it draws a new one when
 * the date has changed, so the other methods begin there. Progress isn't stored but worked out by
 * Describe from the deed counters. What a client was last told is kept in told, which Describe
 * fills for a whole account and Tell compares with the present state. Deeds reach Tell through
 * TellSoon, arrivals and new days directly.
 */
using com.stonecrow.vyr.messages.daily;

namespace LocalServer.Tasks;

/// <summary>Three small tasks a day, one of each difficulty. Whoever does all three on seven days in a row gets the greatest prize.</summary>
internal sealed class Contracts(World world)
{
    private const int FirstRank = 2, ReplacePrice = 5, DaysOfStreak = 7;
    private const sbyte NotEarned = 0, Earned = 1, Taken = 2;
    /// <summary>
    /// Indexed by StreakDay, so each needs seven entries. The third day, StreakDay 2, pays no
    /// credits and 5 gold; the seventh pays 30 gold.
    /// </summary>
    private static readonly int[] StreakCredits = [200, 300, 0, 400, 500, 0, 0], StreakGold = [0, 0, 5, 0, 0, 10, 30];

    private readonly List<Goal<DailyType>> types = world.Content.Profile.Contracts;

    /// <summary>What each account's client knows: the day, and how far each contract is.</summary>
    private readonly Dictionary<int, (DateTime Day, Dictionary<int, int> Counts)> told = [];

    public void Register(Requests requests)
    {
        requests.Handle<DailyConfigurationUpdateRequest, DailyConfigurationUpdateAnswer>((player, _) => new() { Configuration = Describe(player.Account) });
        requests.Handle<DailyRewardRequest, DailyRewardAnswer>((player, request) => Pay(player, request.DailyType?.Id));
        requests.Handle<DailyReplaceRequest, DailyReplaceAnswer>((player, request) => Replace(player, request.DailyType?.Id));
        requests.Handle<DailyStreakRequest, DailyStreakAnswer>((player, _) => PayStreak(player));
        // For testers only. It notes the whole amount as a real deed, so quests that count the
        // same deed move as well.
        requests.Take<DailyDebugUpdateRequest>((player, request) =>
        {
            if (player.Account.IsTester && types.Find(type => type.Description.Id == request.DailyType?.Id) is { } type)
                world.Deeds.Note(player.Profile, type.Deed, type.Amount);
        });
        world.Configuring += (account, configuration) => configuration.DailyConfiguration = Describe(account);
        // Players elsewhere than at the main screen aren't told here; Tell finds the old day in
        // told when they arrive.
        world.DayBegan += () => world.Players.Where(player => player.IsAtMainScreen).ToList().ForEach(Tell);
        world.Arrived += Tell;
        // Without an entry Tell stays silent until a configuration has been described for the
        // account again.
        world.Ended += player => told.Remove(player.AccountId);
        world.Deeds.Noted += (profile, _, _) => TellSoon(profile.Id);
    }

    /// <summary>Drawn when the player is first asked about on a day. A day that wasn't complete, or was missed, begins the streak anew.</summary>
    private ContractDay Today(PlayerProfile profile)
    {
        var last = profile.Contracts;
        if (last.Date == GameDay.Today)
            return last;
        // Complete means that the rewards were taken, so a contract fulfilled but not claimed
        // breaks the streak. After a complete yesterday, StreakDay 2 becomes 3 and 6 starts over
        // at 0. A new profile has no contracts and begins at 0.
        int streak = last.IsComplete && last.Date == GameDay.Today.AddDays(-1) ? (last.StreakDay + 1) % DaysOfStreak : 0;
        List<Contract> drawn = [];
        foreach (var group in types.GroupBy(type => type.Description.Difficulty))
            drawn.Add(Draw(profile, [.. group]));
        // Takes the place of the old day, so rewards that weren't claimed on it can't be claimed
        // any more.
        return profile.Contracts = new(GameDay.Today, drawn, streak, false);
    }

    private Contract Draw(PlayerProfile profile, Goal<DailyType>[] from)
    {
        // Needs at least one type to choose from, as the first item is read without a test.
        var type = world.Chance.GetItems(from, 1)[0];
        // The counter runs over all time, so its present value is kept as the start. Drawn at 40
        // matches, the contract stands at 3 when the counter reaches 43.
        return new(type.Description.Id, profile.Deeds[type.Deed], false);
    }

    private Daily Describe(PlayerProfile profile, Contract contract)
    {
        // The type of a stored contract must still be in the content, as the result is used
        // without a test.
        var type = types.Find(type => type.Description.Id == contract.Type)!;
        // Cut off at the amount, which lets the state below test for equality: with 5 wanted, 40
        // before and 47 now, the count is 5 and not 7.
        int count = Math.Clamp(profile.Deeds[type.Deed] - contract.Before, 0, type.Amount);
        return new()
        {
            Type = type.Description,
            Count = count,
            State = contract.IsPaid ? Daily.STATE_REWARD_TAKEN : count == type.Amount ? Daily.STATE_COMPLETE : Daily.STATE_IN_PROGRESS,
        };
    }

    private DailyConfiguration Describe(PlayerAccount account)
    {
        var (profile, day) = (account.Profile, Today(account.Profile));
        var dailies = day.Contracts.ConvertAll(contract => Describe(profile, contract));
        // Notes the counts as told, so the result must go to the client, or Tell would hold back
        // that news. Types must differ within a day, since ToDictionary throws on a double key.
        told[account.Id] = (day.Date, dailies.ToDictionary(daily => daily.Type.Id, daily => daily.Count));
        return EmptyLists.FillIn(new DailyConfiguration
        {
            Dailies = dailies,
            DailyDt = GameDay.End,
            RankMin = FirstRank,
            ReplacePrice = ReplacePrice,
            StreakDay = (sbyte)day.StreakDay,
            StreakPrizeState = day.IsStreakPaid ? Taken : day.IsComplete ? Earned : NotEarned,
            StreakCreditsList = [.. StreakCredits],
            StreakGoldList = [.. StreakGold],
            StreakTokensList = [.. new int[DaysOfStreak]],
        });
    }

    private DailyRewardAnswer Pay(Player player, int? type)
    {
        var day = Today(player.Profile);
        // A request without a type gives null, which matches no contract and leads to the refusal.
        int index = day.Contracts.FindIndex(contract => contract.Type == type);
        if (index < 0)
            throw new Refusal(DailyRewardAnswer.STATUS_DAILY_DOES_NOT_EXIST);
        var daily = Describe(player.Profile, day.Contracts[index]);
        if (daily.State != Daily.STATE_COMPLETE)
            throw new Refusal(daily.State == Daily.STATE_REWARD_TAKEN ? DailyRewardAnswer.STATUS_REWARD_TAKEN_ALREADY : DailyRewardAnswer.STATUS_DAILY_IN_PROGRESS);
        // Contracts can't be changed, so a paid copy takes its place in the day's list. It is
        // marked before the money is added, and the answer below then shows the reward as taken.
        day.Contracts[index] = day.Contracts[index] with { IsPaid = true };
        world.Balances.Add(player.Account, Balance.Credits, daily.Type.GiveC);
        world.Balances.Add(player.Account, Balance.Gold, daily.Type.GiveG);
        world.Balances.Add(player.Account, Balance.Tokens, daily.Type.GiveT);
        return new() { Daily = Describe(player.Profile, day.Contracts[index]) };
    }

    /// <summary>Clients find their contracts by the type, so the new one is of none that they have.</summary>
    private DailyReplaceAnswer Replace(Player player, int? typeId)
    {
        var day = Today(player.Profile);
        int index = day.Contracts.FindIndex(contract => contract.Type == typeId);
        if (index < 0)
            throw new Refusal(DailyReplaceAnswer.STATUS_DAILY_DOES_NOT_EXIST);
        var old = Describe(player.Profile, day.Contracts[index]);
        // A contract that is fulfilled or paid can't be exchanged, so a paid one can't make room
        // for another reward on the same day.
        if (old.State != Daily.STATE_IN_PROGRESS)
            throw new Refusal(DailyReplaceAnswer.STATUS_DAILY_COMPLETE);
        if (player.Account.Gold < ReplacePrice)
            throw new Refusal(DailyReplaceAnswer.STATUS_NOT_ENOUGH_GOLD);
        world.Balances.Add(player.Account, Balance.Gold, -ReplacePrice);
        // The old contract is still in the list while the types are filtered, so its own type is
        // ruled out, too. The difficulty must have a type left over for Draw.
        day.Contracts[index] = Draw(player.Profile, [.. types.Where(type =>
            type.Description.Difficulty == old.Type.Difficulty && !day.Contracts.Exists(contract => contract.Type == type.Description.Id))]);
        return new(Describe(player.Profile, day.Contracts[index]), old.Type);
    }

    private DailyStreakAnswer PayStreak(Player player)
    {
        var day = Today(player.Profile);
        if (day.IsStreakPaid || !day.IsComplete)
            throw new Refusal(day.IsStreakPaid ? DailyStreakAnswer.STATUS_REWARD_TAKEN_ALREADY : DailyStreakAnswer.STATUS_DAILY_IN_PROGRESS);
        // The streak's mark is part of the day itself, so the copy has to be stored in the profile
        // again.
        player.Profile.Contracts = day with { IsStreakPaid = true };
        world.Balances.Add(player.Account, Balance.Credits, StreakCredits[day.StreakDay]);
        world.Balances.Add(player.Account, Balance.Gold, StreakGold[day.StreakDay]);
        return new();
    }

    /// <summary>
    /// The player is looked up when the posted call runs, not when the deed is noted. If he isn't
    /// at the main screen by then, told keeps the old counts and his arrival brings the news.
    /// </summary>
    private void TellSoon(int profileId) => world.Post(() =>
    {
        if (world.PlayerAs(profileId) is { IsAtMainScreen: true } player)
            Tell(player);
    });

    /// <summary>
    /// All of them on a new day, else those that have moved. Each news of a fulfilled one is shown to the player, so it comes once, and
    /// not before he has the rank to see them.
    /// </summary>
    private void Tell(Player player)
    {
        // Leaves told untouched below rank 2, so what was held back is still news once he has the
        // rank.
        if (!told.TryGetValue(player.AccountId, out var known) || world.Content.Profile.RankOf(player.Profile).Id < FirstRank)
            return;
        if (known.Day != GameDay.Today)
        {
            // Describe also enters the new day and its counts in told, so the next call goes on
            // from there.
            player.Send(new DailyConfigurationUpdateAnswer { Configuration = Describe(player.Account) });
            return;
        }
        foreach (var daily in Today(player.Profile).Contracts.ConvertAll(contract => Describe(player.Profile, contract)))
        {
            // The player has the answer to his own claim, so paid contracts are passed over. A
            // type that told doesn't know counts as 0, so one just exchanged is first reported
            // when it moves.
            if (daily.State == Daily.STATE_REWARD_TAKEN || known.Counts.GetValueOrDefault(daily.Type.Id) == daily.Count)
                continue;
            // The tuple is a copy, but its dictionary is the one in told, so this write lasts.
            known.Counts[daily.Type.Id] = daily.Count;
            player.Send(new DailyUpdateNotification(daily));
        }
    }
}

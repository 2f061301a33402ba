using com.stonecrow.vyr.content;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer;

/// <summary>
/// What players do, counted once for everything that asks for it: quests, contracts, achievements, tasks. All deeds stand in
/// statistics.json, and nothing else can be noted or asked for.
/// </summary>
internal sealed class Deeds
{
    private readonly World world;

    public Deeds(World world)
    {
        this.world = world;
        world.Arrived += player => NoteDay(player.Profile);
        world.DayBegan += () =>
        {
            foreach (var player in world.Players.Where(player => player.IsAtMainScreen))
                NoteDay(player.Profile);
        };
    }

    /// <summary>With the amount.</summary>
    public event Action<PlayerProfile, string, int>? Noted;

    /// <summary>A battle that counts is over for him; its figures have been noted. The stars are those of a mission.</summary>
    public event Action<PlayerProfile, BattleOutcome, int>? Fought;

    public void Note(PlayerProfile profile, string deed, int amount = 1)
    {
        if (!world.Content.Profile.Deeds.Contains(deed))
            throw new ArgumentException($"statistics.json has no \"{deed}\".", nameof(deed));
        if (amount <= 0)
            return;
        profile.Deeds[deed] = (int)Math.Min((long)profile.Deeds[deed] + amount, int.MaxValue);
        Noted?.Invoke(profile, deed, amount);
    }

    /// <summary>Whoever books a battle calls this, unless friends could trade victories in it.</summary>
    public void NoteBattle(PlayerProfile profile, BattleOutcome outcome, int stars = 0)
    {
        string kind = KindOf(outcome.Plan.BattleType);
        foreach (string deed in new[] { "battles", kind })
        {
            Note(profile, deed);
            Note(profile, deed + "_won", outcome.IsWon ? 1 : 0);
        }
        Note(profile, "stars", stars);
        Note(profile, "units_destroyed", outcome.Figures.EnemyUnitsAmount);
        Note(profile, "buildings_destroyed", outcome.Figures.EnemyBuildingsAmount);
        Note(profile, "units_trained", outcome.Figures.UnitsTrained);
        Note(profile, "buildings_built", outcome.Figures.BuildingsConstr);
        Note(profile, "chest_gold", outcome.Figures.BonusChestGold);
        Note(profile, "boosts_used", outcome.BoostsUsed);
        Fought?.Invoke(profile, outcome, stars);
    }

    /// <summary>How deeds call the battles of that type.</summary>
    public static string KindOf(int battleType) => battleType switch
    {
        BattleTypes.PVE => "missions",
        BattleTypes.SKIRMISH => "cooperative",
        BattleTypes.TOURNAMENT => "tournaments",
        _ => "matches",
    };

    /// <summary>Whoever has played before anything was counted keeps what is known of him.</summary>
    private static void RememberOldDays(PlayerProfile profile)
    {
        (string Deed, int Amount)[] known =
        [
            ("missions_won", profile.Missions.Values.Sum(won => won.Times)), ("stars", profile.Missions.Values.Sum(won => won.Stars)),
            ("matches", profile.Matches), ("matches_won", profile.MatchWins), ("cooperative", profile.SkirmishBattles), ("cooperative_won", profile.SkirmishWins),
        ];
        foreach (var (deed, amount) in known.Where(one => one.Amount > 0))
            profile.Deeds[deed] = Math.Max(profile.Deeds[deed], amount);
    }

    private void NoteDay(PlayerProfile profile)
    {
        if (profile.LastDay == GameDay.Today)
            return;
        if (profile.LastDay == default)
            RememberOldDays(profile);
        profile.LastDay = GameDay.Today;
        Note(profile, "days");
    }
}

/*
 * Derives a commander's free points from his rank and from what his learned points cost, so no
 * balance of points is stored. Spend and Reset change the learned points and answer with the whole
 * new state, which clients also get at logon through Describe. A promotion sends the new number of
 * free points, and Equip turns the learned points into bonuses for a battle.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages.tournament;

namespace LocalServer.Profiles;

/// <summary>Each promotion brings points, which commanders spend on skills that help in all their battles.</summary>
internal sealed class Skills(World world)
{
    private const int PointsOfPromotion = 6, ResetPrice = 20;
    /// <summary>
    /// The price rises with the points learned in all skills together: the first five cost 1 each,
    /// the next five 2, and all further ones 3.
    /// </summary>
    private const int PriceBase = 1, PriceIncrease = 1, PriceStep = 5, PriceMost = 3;

    private List<SkillPointType> Types => world.Content.Profile.SkillPoints;

    public void Register(Requests requests)
    {
        requests.Handle<SkillPointsSpendRequest, SkillPointsSpendAnswer>(Spend);
        requests.Handle<SkillPointsResetRequest, SkillPointsResetAnswer>(Reset);
        world.Configuring += (account, configuration) => configuration.SkillPointsConfiguration = Describe(account.Profile);
        world.Deeds.Noted += (profile, deed, _) =>
        {
            // Nothing is sent when nobody is playing this commander.
            if (deed == "ranks")
                world.PlayerAs(profile.Id)?.Send(new SetSkillPoints { Value = FreePoints(profile) });
        };
        world.Equipping += Equip;
    }

    /// <summary>Of the point that follows that many.</summary>
    private static int PriceAfter(int learned) => Math.Min(PriceBase + learned / PriceStep * PriceIncrease, PriceMost);

    /// <summary>
    /// Twelve points cost 5 * 1 + 5 * 2 + 2 * 3 = 21. The number must not be negative, or Range
    /// throws.
    /// </summary>
    private static int CostOf(int points) => Enumerable.Range(0, points).Sum(PriceAfter);

    /// <summary>
    /// With RankIndex 4 and twelve points learned, 4 * 6 - 21 = 3 are free.
    /// </summary>
    private static int FreePoints(PlayerProfile profile) => profile.RankIndex * PointsOfPromotion - CostOf(profile.Skills.Values.Sum(points => points));

    /// <summary>All skills, also those without points: clients need a number for each.</summary>
    private SkillPointsConfiguration Describe(PlayerProfile profile) => new()
    {
        SkillPoints = (short)FreePoints(profile),
        Skills = new(Types.Select(type => KeyValuePair.Create(type.Id, profile.Skills.GetValueOrDefault(type.Id)))),
        ResetPrice = ResetPrice,
        SpendPointsBase = PriceBase,
        SpendPointsInc = PriceIncrease,
        SpendPointsStep = PriceStep,
        SpendPointsMax = PriceMost,
    };

    private SkillPointsSpendAnswer Spend(Player player, SkillPointsSpendRequest request)
    {
        // The request names the totals wanted, not the points to add. A skill that it leaves out
        // counts as 0, and ids that the content doesn't know are dropped.
        var totals = Types.ToDictionary(type => type.Id, type => request.Skills?.GetValueOrDefault(type.Id) ?? 0);
        sbyte status = Judge(player.Profile, totals);
        if (status == ConfirmationMessage.STATUS_CONFIRMED)
        {
            foreach (var (skill, points) in totals)
                player.Profile.Skills[skill] = points;
        }
        return new() { Configuration = Describe(player.Profile), Status = status };
    }

    /// <summary>Who already has more than his rank allows keeps it, and can still learn others.</summary>
    private sbyte Judge(PlayerProfile profile, Dictionary<int, sbyte> totals)
    {
        int rankMost = world.Content.Profile.RankOf(profile).SkillMax;
        // Comes first because it also turns away negative totals, which CostOf couldn't take.
        if (totals.Any(total => total.Value < profile.Skills.GetValueOrDefault(total.Key)))
            return SkillPointsSpendAnswer.STATUS_SKILL_LOWING;
        // With PointMax 10, a rank that allows 5 and 7 already learned, the limit is 7: he keeps
        // them but gets no eighth.
        if (Types.Exists(type => totals[type.Id] > Math.Max(Math.Min(type.PointMax, rankMost), profile.Skills.GetValueOrDefault(type.Id))))
            return SkillPointsSpendAnswer.STATUS_SKILL_AT_MAXIMUM;
        // Compares the cost of all points, old and new, with all that the rank has brought.
        return CostOf(totals.Values.Sum(points => points)) > profile.RankIndex * PointsOfPromotion
            ? SkillPointsSpendAnswer.STATUS_NOT_ENOUGH_SKILL_POINTS
            : ConfirmationMessage.STATUS_CONFIRMED;
    }

    private SkillPointsResetAnswer Reset(Player player, SkillPointsResetRequest request)
    {
        if (player.Account.Gold < ResetPrice)
            return new() { Configuration = Describe(player.Profile), Status = SkillPointsResetAnswer.STATUS_NOT_ENOUGH_MONEY };
        // Without learned points the reset costs nothing, though the gold must be there all the
        // same.
        if (player.Profile.Skills.Values.Any(points => points > 0))
            world.Balances.Add(player.Account, Balance.Gold, -ResetPrice);
        player.Profile.Skills.Clear();
        return new() { Configuration = Describe(player.Profile) };
    }

    /// <summary>Missions say themselves with how much gold they begin.</summary>
    private void Equip(PlayerProfile profile, BattlePlan plan, Loadout loadout)
    {
        // Each skill gets an entry, 0 when nothing is learned. The product of points and PointVal
        // has to fit into an sbyte.
        foreach (var type in Types.Where(type => !plan.IsMission || type.Id != SkillPointType.ID_RES_INIT))
            loadout.Skills[type.Id] = (sbyte)(profile.Skills.GetValueOrDefault(type.Id) * type.PointVal);
    }
}

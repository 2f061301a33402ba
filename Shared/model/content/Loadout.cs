using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.content;

/// <summary>What a player has earned and brings into a battle. All ids are those of the content, without a side's part.</summary>
public sealed class Loadout
{
    /// <summary>Of each boost, in every battle.</summary>
    public const int FreeUses = 1;

    /// <summary>The finished levels of research and talents.</summary>
    public HashSet<int> Levels { get; init; } = [.. Upgrades.StartLevels];

    /// <summary>By <see cref="SkillPointType"/>'s ids; in percent, but for the places of control points.</summary>
    public Dictionary<int, sbyte> Skills { get; init; } = [];

    /// <summary>The boosts by slot, each once, 0 for an empty slot. Without a choice the side has all.</summary>
    public IReadOnlyList<int> Carried { get; set; }

    /// <summary>How often he can use each boost beyond the one time that is free.</summary>
    public Dictionary<int, int> Stock { get; init; } = [];

    /// <summary>The boosts that he wants to see first.</summary>
    public List<int> Favourites { get; init; } = [];

    /// <summary>How his units look. The battle's rules don't know of it.</summary>
    public List<int> Facades { get; init; } = [];

    internal void Equip(BattleSide side, BattleTypes types)
    {
        SetSkills(side);
        (side.Boosts, side.CarriedBoosts) = ([], []);
        foreach (var (slot, id) in (Carried ?? [.. types.Boosts.Keys.Select(BattleTypes.BaseId)]).Index())
        {
            if (types.FindBoost(id) is not { } type)
                continue;
            side.Boosts.Add(type.Id, new Boost(type, FreeUses + Stock.GetValueOrDefault(id), 0));
            side.CarriedBoosts.Add(new BoostCarried { Pos = slot + 1, Available = true, BoostId = type.Id });
        }

        side.BoostsPreferred = [.. Favourites.Select(types.FindBoost).Where(type => type != null)];
    }

    private void SetSkills(BattleSide side)
    {
        side.SkillInfAttack = Skills.GetValueOrDefault(SkillPointType.ID_INF_ATTACK);
        side.SkillVehAttack = Skills.GetValueOrDefault(SkillPointType.ID_VEH_ATTACK);
        side.SkillWaterAttack = Skills.GetValueOrDefault(SkillPointType.ID_WATER_ATTACK);
        side.SkillAirAttack = Skills.GetValueOrDefault(SkillPointType.ID_AIR_ATTACK);
        side.SkillBuildings = Skills.GetValueOrDefault(SkillPointType.ID_BUILDINGS);
        side.SkillCP = Skills.GetValueOrDefault(SkillPointType.ID_CP);
        side.SkillResInit = Skills.GetValueOrDefault(SkillPointType.ID_RES_INIT);
        side.SkillResIncome = Skills.GetValueOrDefault(SkillPointType.ID_RES_INCOME);
        side.SkillConstr = Skills.GetValueOrDefault(SkillPointType.ID_CONSTR);
    }
}

/*
 * Ties the entries of a base's building plan to scene components: a construction, its upgrades and
 * the base that holds them. An upgrade keeps only its own record and reaches the base, the plan
 * and the drawing switch through its construction, so that link must be set before the others are
 * read. Destruction runs the same way: a construction destroys its upgrades, then asks the base to
 * renumber what its plan still holds. Each component calls its OnDestroyNotify handler before it
 * lets go of its records.
 */
using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

namespace com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;

public delegate void GAIBuildingComponentDestroyNotifyDelegate(GAIBuildingComponent component);

public delegate void GAIBuildingsBaseComponentDestroyNotifyDelegate(GAIBuildingsBaseComponent component);

/// <summary>One entry in the building plan of a computer's base.</summary>
public abstract class GAIBuildingComponent : SceneComponent
{
    /// <summary>The side that follows plans.</summary>
    protected const int Opponent = 2;

    public GAIBuildingComponentDestroyNotifyDelegate? OnDestroyNotify { get; set; }

    public abstract GAIBuilding Building { get; }

    public abstract GAIBuildingsBase? BuildingsBase { get; set; }

    public abstract GAIBuildingsBaseComponent? BuildingsBaseComponent { get; set; }

    public abstract bool NeedDraw { get; set; }

    public abstract string CommandName { get; }

    public abstract string ContentFmt { get; }

    /// <summary>
    /// An upgrade passes its own record for tick and level but its construction's for place and
    /// kind.
    /// </summary>
    protected static string Describe(GAIBuilding entry, GAIBuildingConstr site) =>
        $"T: {entry.Tick}, Lev: {entry.Level}, Loc: ({site.X:D2};{site.Y:D2}, {site.Angle}°), Name: {GAIEditorHelper.NameOfBuilding(Opponent, site.TypeId)}";

    protected override void OnDestroyed()
    {
        // The subclasses clear their records only after calling this, so the handler can still
        // read Building.
        OnDestroyNotify?.Invoke(this);
        OnDestroyNotify = null;
    }
}

public sealed class GAIBuildingConstrComponent : GAIBuildingComponent, IGAIModelComponent
{
    public GAIBuildingConstr BuildingConstr { get; set; } = null!;

    public List<GAIBuildingUpgradeComponent> BuildingUpgradeComponents { get; } = [];

    public override GAIBuilding Building => BuildingConstr;

    public override GAIBuildingsBase? BuildingsBase { get; set; }

    public override GAIBuildingsBaseComponent? BuildingsBaseComponent { get; set; }

    public override bool NeedDraw { get; set; } = true;

    public override string CommandName => "Constr";

    public override string ContentFmt => Describe(BuildingConstr, BuildingConstr);

    public GAIModelSite Site => new(BuildingConstr.TypeId, BuildingConstr.X, BuildingConstr.Y, BuildingConstr.Angle);

    /// <summary>Its upgrades go with it, and what is left is numbered anew.</summary>
    protected override void OnDestroyed()
    {
        // Each upgrade removes itself from this list as it is destroyed, so the loop walks a copy;
        // changing the list under foreach would throw.
        foreach (var upgrade in BuildingUpgradeComponents.ToArray())
            SceneObject.DestroyNow(upgrade.SceneObject);
        BuildingUpgradeComponents.Clear();
        base.OnDestroyed();
        if (BuildingsBaseComponent != null)
            BuildingsBaseComponent.Normalize();
        (BuildingsBase, BuildingConstr, BuildingsBaseComponent) = (null, null!, null);
    }
}

public sealed class GAIBuildingUpgradeComponent : GAIBuildingComponent
{
    private GAIBuildingConstrComponent m_buildingsConstrComponent = null!;

    public GAIBuildingUpgrade BuildingUpgrade { get; set; } = null!;

    /// <summary>
    /// Setting it also enters the upgrade in the construction's list and doesn't look for an
    /// earlier entry, so set it once.
    /// </summary>
    public GAIBuildingConstrComponent BuildingsConstrComponent
    {
        get => m_buildingsConstrComponent;
        set
        {
            m_buildingsConstrComponent = value;
            value.BuildingUpgradeComponents.Add(this);
        }
    }

    public override GAIBuilding Building => BuildingUpgrade;

    public override GAIBuildingsBase? BuildingsBase
    {
        get => BuildingsConstrComponent.BuildingsBase;
        set => throw new NotSupportedException();
    }

    public override GAIBuildingsBaseComponent? BuildingsBaseComponent
    {
        get => BuildingsConstrComponent.BuildingsBaseComponent;
        set => throw new NotSupportedException();
    }

    public override bool NeedDraw
    {
        get => BuildingsConstrComponent.NeedDraw;
        set => BuildingsConstrComponent.NeedDraw = value;
    }

    public override string CommandName => "Upgrade";

    public override string ContentFmt => Describe(BuildingUpgrade, BuildingsConstrComponent.BuildingConstr);

    protected override void OnDestroyed()
    {
        // This needs the construction, so it comes before the references are cleared.
        BuildingsConstrComponent.BuildingUpgradeComponents.Remove(this);
        base.OnDestroyed();
        (BuildingUpgrade, m_buildingsConstrComponent) = (null!, null!);
    }
}

/// <summary>The plan of one base.</summary>
public sealed class GAIBuildingsBaseComponent : SceneComponent
{
    private int m_nextId;

    public GAIBuildingsBase? BuildingsBase { get; set; }

    public List<GAIBuildingComponent> BuildingComponents { get; } = [];

    /// <summary>The list shows its entries.</summary>
    public bool IsExpanded { get; set; } = true;

    public GAIBuildingsBaseComponentDestroyNotifyDelegate? OnDestroyNotify { get; set; }

    public int CurrentNextId => m_nextId;

    public int GenNextId() => m_nextId++;

    /// <summary>Numbers the constructions anew, in their order, and their upgrades with them.</summary>
    public void Normalize()
    {
        // Without a plan there is nothing to number. MissionEditor sets BuildingsBase to null
        // before it tears its components down, which makes each call from a dying construction end
        // here.
        if (BuildingsBase?.Buildings is not { } entries)
            return;
        // The position in this list becomes the new number: constructions 4 and 7 with an upgrade
        // of 7 turn into 0, 1 and 1. It is a finished copy, since the entries change while it is
        // consulted.
        var ids = entries.Where(entry => entry is GAIBuildingConstr).Select(entry => entry.Id).Distinct().ToList();
        SCDebug.Assert(entries.TrueForAll(entry => ids.Contains(entry.Id)), "An upgrade has lost its construction");
        // The count of all entries is at least the count of constructions, so the next number is
        // free: 3 in that example, where 2 is skipped.
        m_nextId = entries.Count;
        foreach (var (entry, id) in entries.Select(entry => (entry, ids.IndexOf(entry.Id))).ToList())
            entry.Id = id;
    }

    protected override void OnDestroyed()
    {
        OnDestroyNotify?.Invoke(this);
        BuildingComponents.Clear();
        (BuildingsBase, OnDestroyNotify) = (null, null);
    }
}

/*
 * Draws circles on the ground for weapon ranges, bombardment and demining. The base class takes a
 * mark from a template, moves it after its carrier in each late update, and closes it by playing
 * the hide clip and then handing the object to the pool. WeaponAttackRadiusComponent makes one
 * circle for each distinct range, UnitBombardRadiusComponent adds an idle clip, and
 * UnitDeminingRadiusComponent only sets carrier and size. Callers keep the components and end them
 * with PlayAreaHide.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>A range on the ground. It opens and closes by its clips, and goes back to the pool once it has closed.</summary>
public abstract class AbstractRangeComponent : SceneComponent
{
    [FromTemplate] protected ClipPlayer m_animation = null!;
    [FromTemplate] protected Clip m_clipAreaShow = null!;
    [FromTemplate] protected Clip m_clipAreaHide = null!;

    /// <summary>What the range moves along with.</summary>
    protected Transform? Carrier { get; set; }

    public virtual void PlayAreaShow() => m_animation.Play(m_clipAreaShow.Name);

    public void PlayAreaHide()
    {
        // Without a carrier the circle stays where it is while it closes, even if the unit drives
        // on.
        Carrier = null;
        // A destroyed component compares equal to null, and an inactive object can't run the
        // closing routine.
        if (this == null || !SceneObject.ActiveInHierarchy)
            return;
        // Ends FollowRange too, which would otherwise run on without end.
        StopAllRoutines();
        m_animation.Play(m_clipAreaHide.Name);
        StartRoutine(ReleaseWhenClosed());
    }

    protected static T Create<T>(SceneObject prefab, Transform anchor) where T : AbstractRangeComponent =>
        AnimationHelper.CreateAction(prefab, anchor.Position, true)!.GetComponent<T>()!;

    /// <summary>The templates have a radius of one cell.</summary>
    protected void SetRadius(float cells) => Transform.LocalScale = new Vector3(cells, 1, cells);

    protected override void OnLateUpdate()
    {
        if (Carrier != null)
            Transform.Position = Carrier.Position;
    }

    private IEnumerator ReleaseWhenClosed()
    {
        while (m_animation.IsPlaying())
            yield return null;
        ClientBattleContext.PoolController.Destroy(SceneObject);
    }
}

public class WeaponAttackRadiusComponent : AbstractRangeComponent
{
    /// <summary>One circle for each different range.</summary>
    public static void ActionsCreate(Transform anchor, IEnumerable<WeaponType> weaponPrototypes, SceneObject prefab,
        List<WeaponAttackRadiusComponent> list, bool lookTo)
    {
        // Ranges of 600, 600 and 900 give two circles; the first weapon of each range is the one
        // that is followed.
        foreach (var weapon in weaponPrototypes.DistinctBy(weapon => weapon.DistanceOriginal))
        {
            list.Add(Create<WeaponAttackRadiusComponent>(prefab, anchor));
            list[^1].Show(anchor, weapon, lookTo);
        }
    }

    public static void ActionsDestroy(List<WeaponAttackRadiusComponent> list) => list.ForEach(circle => circle.PlayAreaHide());

    public void Show(Transform anchor, WeaponType weaponPrototype, bool lookTo)
    {
        Carrier = lookTo ? anchor : null;
        PlayAreaShow();
        StartRoutine(FollowRange(weaponPrototype));
    }

    private IEnumerator FollowRange(WeaponType weapon)
    {
        while (true)
        {
            // Read again each frame, so the circle grows or shrinks when the weapon's range
            // changes.
            SetRadius(BattleMap3DUtils.LogicSizeToWorldSize(weapon.DistanceOriginal));
            yield return null;
        }
    }
}

public class UnitBombardRadiusComponent : AbstractRangeComponent
{
    [FromTemplate] private Clip m_clipAreaIdle = null!;

    public static UnitBombardRadiusComponent Show(ClientUnit unit, WeaponType weaponType)
    {
        var circle = Create<UnitBombardRadiusComponent>(ClientBattleContext.Screen.ActionPrefabCollection.UnitBombardRadius, unit.TransformCache);
        circle.Carrier = unit.TransformCache;
        circle.SetRadius(BattleMap3DUtils.LogicSizeToWorldSize(weaponType.DistanceOriginal));
        circle.PlayAreaShow();
        return circle;
    }

    public override void PlayAreaShow()
    {
        base.PlayAreaShow();
        m_animation.Queue(m_clipAreaIdle.Name);
    }
}

public class UnitDeminingRadiusComponent : AbstractRangeComponent
{
    public void Initiate(ClientUnit unit)
    {
        Carrier = unit.TransformCache;
        // Half a cell is added: a DemineRadius of 2 gives a circle of 2.5 cells.
        SetRadius(unit.Prototype.DemineRadius + 0.5f);
    }
}

/*
 * Draws the sectors that the weapons of an entity can reach and keeps them up to date.
 * ActionsCreate filters out weapons of unlimited reach, creates the mark and calls Show for live
 * weapons or ShowForPrototypes for a placement. Live weapons are followed by a routine that turns
 * the display and, when ranges or mode change, closes it, picks the weapons anew and opens it;
 * prototypes are drawn once. Both ways end in SetValuesByPrototype, where each WeaponSector draws
 * its rim, edges and label, and the shared fill and line take the wider angle and the longer
 * range.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Where up to two weapons of the selected unit or building, or of one that is being placed, can shoot.</summary>
public class WeaponAttackSectorComponent : AbstractRangeComponent
{
    /// <summary>Degrees of one piece of a sector's rim.</summary>
    public const int SectorAngle = 15;

    private const int FullCircle = 360;

    [FromTemplate] private UISprite m_spriteSectorFilled = null!;
    [FromTemplate] private UISprite m_spriteLineScale = null!;
    [FromTemplate] private WeaponSector m_sector1 = null!;
    [FromTemplate] private WeaponSector m_sector2 = null!;
    [FromTemplate] private float m_sectorSmoothRotationSpeed = 360;

    /// <summary>
    /// Null for a building or a placement, and the sectors are then full circles.
    /// </summary>
    private ClientUnit? m_clientUnit;
    private AbstractClientWeapon m_weapon1 = null!;
    private AbstractClientWeapon? m_weapon2;

    /// <summary>Both ranges and the unit's mode: when one of them changes, the display closes and opens anew.</summary>
    private (int, int, bool) Shape => m_weapon2 == null
        ? (m_weapon1.Prototype.DistanceOriginal, 0, false)
        : (m_weapon1.Prototype.DistanceOriginal, m_weapon2.Prototype.DistanceOriginal, m_clientUnit != null && m_clientUnit.IsInSpecialMode);

    /// <summary>For the selected building, or for a unit that is selected alone and is no plane.</summary>
    public static void ActionsCreate(List<WeaponAttackSectorComponent> list, bool lookTo)
    {
        if (Selection.SelectedBuilding != null)
            ShowFor(Selection.SelectedBuilding, Selection.SelectedBuilding.Weapons);
        else if (Selection.SelectedUnits is [var unit] && (!ClientUnitHelper.IsAircraft(unit) || ClientUnitHelper.IsHelicopter(unit)))
            ShowFor(unit, unit.Weapons);

        void ShowFor(ClientEntity entity, IEnumerable<AbstractClientWeapon?>? weapons)
        {
            // The pattern wants at least one element, so a null list, or one with only empty slots
            // and missiles, creates nothing. Show can therefore rely on a first weapon.
            if (weapons?.OfType<AbstractClientWeapon>().Where(weapon => HasLimitedReach(weapon.Prototype)).ToArray() is not [_, ..] present)
                return;
            list.Add(Create<WeaponAttackSectorComponent>(Prefabs.UnitAttackSector, entity.TransformCache));
            list[^1].Show(entity, present, lookTo);
        }
    }

    public static void ActionsCreate(List<WeaponAttackSectorComponent> list, IReadOnlyList<WeaponType> weaponPrototypes, Transform anchor)
    {
        if (weaponPrototypes.Where(HasLimitedReach).ToArray() is not [_, ..] present)
            return;
        list.Add(Create<WeaponAttackSectorComponent>(Prefabs.UnitAttackSector, anchor));
        list[^1].ShowForPrototypes(present, anchor);
    }

    /// <summary>Empties the list too.</summary>
    public static void ActionsDestroy(List<WeaponAttackSectorComponent> list)
    {
        list.ForEach(sector => sector.PlayAreaHide());
        list.Clear();
    }

    /// <summary>
    /// True only for exactly one unit that the first sector already shows; an empty list or a
    /// building's sector gives false.
    /// </summary>
    public static bool IsUnitAlreadySelected(IReadOnlyList<ClientUnit> units, List<WeaponAttackSectorComponent> list) =>
        units is [var unit] && list is [var shown, ..] && shown.m_clientUnit == unit;

    /// <summary>In degrees, as whole pieces.</summary>
    internal static int GetWeaponSectorAngle(WeaponType weapon, bool isForUnit) =>
        isForUnit && weapon.RotateDiap >= 1 ? Math.Clamp(2 * weapon.RotateDiap / SectorAngle * SectorAngle, SectorAngle, FullCircle) : FullCircle;

    /// <summary>In cells, less the slack that the battle allows a shot.</summary>
    internal static string FormatDistance(int range) => $"{(range <= 1050 ? Math.Round(range / 1.05) : range - 50) / 100:0.0##}";

    public void Show(ClientEntity entity, AbstractClientWeapon[] weapons, bool lookTo)
    {
        m_clientUnit = entity as ClientUnit;
        Carrier = lookTo ? entity.TransformCache : null;
        SetSuitableWeapons(weapons);
        Transform.Rotation = BattleMap3DUtils.Orientate(lookTo ? m_weapon1.Angle : 0);
        StartRoutine(FollowWeapons(weapons, lookTo));
    }

    public void ShowForPrototypes(IReadOnlyList<WeaponType> weaponPrototypes, Transform anchor)
    {
        (m_clientUnit, Carrier) = (null, anchor);
        SetValuesByPrototype(weaponPrototypes[0], weaponPrototypes.ElementAtOrDefault(1));
    }

    /// <summary>A missile hits any place of the map.</summary>
    private static bool HasLimitedReach(WeaponType weapon) => weapon.Type != WeaponType.SHELL_TYPE_NUCLEAR_MISSILE;

    /// <summary>Those that can shoot come first.</summary>
    private void SetSuitableWeapons(AbstractClientWeapon[] weapons)
    {
        // False sorts before true, and OrderBy keeps the order of equals. Weapons beyond the
        // second are not drawn.
        var ordered = weapons.OrderBy(weapon => weapon.IsWeaponDisabled).ToArray();
        (m_weapon1, m_weapon2) = (ordered[0], ordered.ElementAtOrDefault(1));
    }

    private IEnumerator FollowWeapons(AbstractClientWeapon[] weapons, bool lookTo)
    {
        while (true)
        {
            SetValues();
            // The tuple is compared by value each frame, so the inner loop runs until a range or
            // the mode changes.
            for (var drawn = Shape; drawn == Shape;)
            {
                if (lookTo)
                    Transform.Rotation = MathEx.TurnTowards(Transform.Rotation, BattleMap3DUtils.Orientate(m_weapon1.Angle),
                        m_sectorSmoothRotationSpeed * Clock.Delta);
                yield return null;
            }
            yield return RestartAnimation();
            // The weapons are swapped only after the hide clip has ended, so the new sectors are
            // not drawn over the closing ones.
            SetSuitableWeapons(weapons);
        }
    }

    private IEnumerator RestartAnimation()
    {
        m_animation.Play(m_clipAreaHide.Name);
        while (m_animation.IsPlaying())
            yield return null;
    }

    private void SetValues()
    {
        var first = m_weapon1.Prototype;
        var second = m_weapon2 != null && !m_weapon2.IsWeaponDisabled ? m_weapon2.Prototype : null;
        // A second weapon with the same range and the same rotation would only repeat the first
        // one's sector, so it is left out, as a disabled one is.
        var differs = second != null && (second.DistanceOriginal != first.DistanceOriginal || second.RotateDiap != first.RotateDiap);
        SetValuesByPrototype(first, differs ? second : null);
    }

    private void SetValuesByPrototype(WeaponType first, WeaponType? second)
    {
        var angle = m_sector1.SetValuesForWeapon(first, m_clientUnit != null);
        m_sector2.SceneObject.SetActive(second != null);
        if (second != null)
            angle = Math.Max(angle, m_sector2.SetValuesForWeapon(second, m_clientUnit != null));
        SetGenericWeaponValues(angle, Math.Max(first.DistanceOriginal, second?.DistanceOriginal ?? 0));
        PlayAreaShow();
    }

    /// <summary>What both sectors share: the wider angle and the longer range.</summary>
    private void SetGenericWeaponValues(int angle, int range)
    {
        var reach = (int)(BattleMap3DUtils.LogicSizeToWorldSize(range) * BattleMap3DUtils.WidgetUnitsPerCell);
        m_spriteSectorFilled.FillAmount = (float)angle / FullCircle;
        // Half the angle centres the fill between the edges, which stand at plus and minus angle /
        // 2: for 90 degrees a quarter is filled and turned by -45, for 360 everything is filled
        // and turned by 90.
        m_spriteSectorFilled.Transform.LocalEulerAngles = new Vector3(0, 0, angle / 2f - 90);
        // The sprite's width is the diameter: a reach of 500 and a width of 200 give a scale of 5,
        // thus 1000 across.
        m_spriteSectorFilled.Transform.LocalScale = new Vector3(2f * reach / m_spriteSectorFilled.Width);
        m_spriteLineScale.Width = reach - 1;
    }
}

/// <summary>The rim, the edges and the distance of one weapon's sector. It lies in its own x-y plane, with 100 to a cell.</summary>
public class WeaponSector : SceneComponent
{
    private const int LabelInset = 8;

    [FromTemplate] private UISprite m_spriteLineLeft = null!;
    [FromTemplate] private UISprite m_spriteLineRight = null!;
    [FromTemplate] private UILabel m_labelDistance = null!;

    /// <summary>Bears the pieces of the rim, which are made for a range of one cell.</summary>
    [FromTemplate] private Transform m_scaleSector = null!;

    /// <summary>Gives the sector's angle.</summary>
    public int SetValuesForWeapon(WeaponType weapon, bool isForUnit)
    {
        // For a unit, a RotateDiap of 50 spans 100 degrees, which is cut to six whole pieces, 90.
        // A value of 5 would give none and is raised to one piece, 15; a value below 1 means the
        // full circle.
        var angle = WeaponAttackSectorComponent.GetWeaponSectorAngle(weapon, isForUnit);
        DrawRim(angle, BattleMap3DUtils.LogicSizeToWorldSize(weapon.DistanceOriginal));
        DrawEdge(m_spriteLineLeft, angle / 2f, weapon.DistanceOriginal);
        DrawEdge(m_spriteLineRight, -angle / 2f, weapon.DistanceOriginal);
        m_labelDistance.Transform.LocalPosition = m_labelDistance.Transform.LocalPosition with { X = weapon.DistanceOriginal - LabelInset };
        // A range of 840 is shown as 840 / 1.05 / 100 = 8.0, and one of 2050 as (2050 - 50) / 100
        // = 20.0.
        m_labelDistance.Text = WeaponAttackSectorComponent.FormatDistance(weapon.DistanceOriginal);
        return angle;
    }

    private static void DrawEdge(UISprite line, float direction, int length)
    {
        // A full circle has its edges at 180 and -180, where they would coincide as a seam, so
        // both are hidden.
        line.SceneObject.SetActive(MathF.Abs(direction) < 180);
        line.Transform.LocalEulerAngles = new Vector3(0, 0, direction);
        line.Width = length - 1;
    }

    private void DrawRim(int angle, float radius)
    {
        const int Step = WeaponAttackSectorComponent.SectorAngle;
        // Missing pieces are copied from the first child, so the template must have one. They are
        // kept, and surplus ones are hidden below: 90 degrees show 6 pieces, 360 show 24.
        while (m_scaleSector.ChildCount < angle / Step)
            SceneObject.Clone(m_scaleSector.GetChild(0).SceneObject, m_scaleSector, false);
        for (var i = 0; i < m_scaleSector.ChildCount; i++)
        {
            var piece = m_scaleSector.GetChild(i);
            piece.SceneObject.SetActive(i < angle / Step);
            // Centres the pieces around zero: for 90 degrees they stand at -37.5, -22.5 and so on
            // up to 37.5, and each covers 7.5 degrees to both sides.
            piece.LocalEulerAngles = new Vector3(0, 0, Step * i + (Step - angle) / 2f);
        }
        m_scaleSector.LocalScale = new Vector3(radius);
    }
}

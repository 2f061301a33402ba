/*
 * Handles the aiming of artillery fire at a point. TrySend gives one order to the observed units
 * and then draws the result gun by gun through ShowFire, which decides between a line to the
 * target, a shot that falls short and no line. The radii it returns are merged, so the target gets
 * a single circle as wide as the widest scatter. The drawing is a forecast of the client and does
 * not change the order.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Has the guns shell a point, and shows whose shells get there and how far they scatter.</summary>
public class GHUnitBombardTargeting() : GHAbstractPointTargeting(SurfaceLayers)
{
    /// <summary>
    /// Limits in world units for the circles drawn, so that they stay visible and do not cover the
    /// field.
    /// </summary>
    private const float WeaponRadiusMin = 0.75f, WeaponRadiusMax = 2.5f;

    /// <summary>Cells by which a dug-in gun may fall short before it is shown as out of reach.</summary>
    private const int NearMiss = 2;

    protected override bool TrySend(Vector3 point, SceneObject? target)
    {
        var units = Layouts.UnitBombardTargeting.ObservableUnits;
        // A point past the edge is pulled into the map for the order and for the ranges; the marks
        // stay at the point touched.
        var logicPoint = Map.EnsureLogicPointWithinMap(BattleMap3DUtils.WorldPointToLogicPoint(point));
        AICommandHelper.SendUnitsBombard(units, logicPoint);
        Play(AudioFile.BattleGUI.ItemIntAttackGround);
        Voices.TryPlayAttackAreaVoiceToSelectedUnits();
        Effects.BeginActionGroup();
        try
        {
            // Starts at 0 and stays there if there are no units, or if the guns are all dug in and
            // out of reach; then no circle is drawn at the target.
            var radius = 0f;
            foreach (var unit in units)
                radius = MathF.Max(radius, ShowFire(unit, point, logicPoint));
            if (radius > 0)
                CreateActionPoint(radius, point);
        }
        finally
        {
            // In a finally block so that the group is closed even if drawing one of the guns
            // throws.
            Effects.EndActionGroup();
        }
        return true;
    }

    protected override void DoActionDenied()
    {
        // A refused point ends the mode instead of waiting for another try.
        base.DoActionDenied();
        LeaveMode();
    }

    /// <summary>Gives the scatter at the target; 0 for a gun that neither reaches it nor will drive nearer.</summary>
    private static float ShowFire(ClientUnit unit, Vector3 target, Point2i logicTarget)
    {
        // A unit without a bombarding weapon gets no line, but counts with the smallest circle.
        if (ClientUnitHelper.GetBombardWeaponType(unit) is not { } weapon)
            return WeaponRadiusMin;
        var gun = unit.TransformCache.Position;
        var way = logicTarget - BattleMap3DUtils.CellToCenterCellLogicPoint(unit.Cell);
        // How far the target lies beyond the range, in logic units and from the centre of the
        // gun's cell: a distance of 1000 with a range of 900 gives 100. Zero or less is within
        // reach.
        var shortfall = CheckAndCalc.calcDistance(ClientBattleContext.Battle, way.x, way.y) - weapon.DistanceOriginal;
        var radius = CalcRadius(Util3d.Vector3To2(target), Util3d.Vector3To2(gun), weapon);
        if (shortfall <= 0)
            CreateActionLine(gun, target);
        // Guns within reach are done. One that is not dug in can drive nearer, so its scatter
        // counts although it gets no line yet.
        if (shortfall <= 0 || !unit.IsInUserSpecialMode)
            return radius;
        // From here the gun is dug in and out of reach. The aim is kept at the gun's height so
        // that the range is measured level, and the end is then set down on the ground.
        var end = BattleMap3DUtils.GetPointOnSurfaceFast(
            MathEx.MoveTowards(gun, target with { Y = gun.Y }, BattleMap3DUtils.LogicSizeToWorldSize(weapon.DistanceOriginal)));
        CreateActionLine(gun, end);
        // A shortfall of up to two cells shows a circle where the shells come down; beyond that a
        // cross marks the end of the range.
        if (shortfall > BattleMap3DUtils.CellCountToLogicSize(NearMiss))
            Effects.CreateAction(Prefabs.BombardTapX, end);
        else
            CreateActionPoint(radius, end);
        return 0;
    }

    private static float CalcRadius(Vector2 target, Vector2 gun, WeaponType weapon)
    {
        // Scatter grows with distance, but shells fly no farther than the range, so a target
        // beyond it adds nothing more.
        var distance = MathF.Min(Vector2.Distance(target, gun), BattleMap3DUtils.LogicSizeToWorldSize(weapon.DistanceOriginal));
        return Math.Clamp(BattleMap3DUtils.LogicSizeToWorldSize(distance * weapon.AccuracyStatic / 10 + weapon.ExplosionRadius * 0.5f),
            WeaponRadiusMin, WeaponRadiusMax);
    }

    private static void CreateActionLine(Vector3 start, Vector3 end)
    {
        if (Effects.CreateAction(Prefabs.BombardTapLine, start) is { } line)
            GroundLine.Stretch(line.CachedTransform, line.CachedGameObject.GetComponentInChildren<UISprite>()!, end - start);
    }

    private static void CreateActionPoint(float radius, Vector3 point)
    {
        // Widened along the ground alone; the height stays 1.
        if (Effects.CreateAction(Prefabs.BombardTap, point) is { } circle)
            circle.CachedTransform.LocalScale = new Vector3(radius, 1, radius);
    }
}

using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

// What lies under a point of the screen.
public static partial class EntitySelectionHelper
{
    private static readonly List<RayHit> m_hits = [];

    public static Vector2 EntityPositionToScreenPoint(Camera camera, ClientEntity entity) => camera.WorldToScreen(entity.TransformCache.Position).AsVector2();

    /// <summary>
    /// A unit that is hit goes before a box or flag, that before a unit near the point, and that before a building.
    /// With true and no entity, the point is one of the ground.
    /// </summary>
    public static bool TryGetEntity(Vector2 screenPoint, out ClientEntity? entity, out Vector3 point)
    {
        var ray = FieldCamera.CachedCamera.ScreenRay(screenPoint);
        m_hits.Clear();
        Physics.RaycastAll(ray, PickLayers, m_hits);
        m_hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return TryGetHit(static hit => hit is ClientUnit { IsCanClickable: true }, out entity, out point)
            || TryGetHit(static hit => hit is ClientBonusBox or ClientFlag, out entity, out point)
            || TryGetNearUnit(screenPoint, out entity, out point)
            || TryGetHit(static hit => hit is ClientBuilding { IsCanClickable: true }, out entity, out point)
            || BattleMap3DUtils.TryPointOnSurfaceByRay(ray, out point);
    }

    /// <summary>Only own units.</summary>
    public static ClientUnit? GetUnitByPoint(Vector2 screenPoint) =>
        TryGetEntity(screenPoint, out var entity, out _) && entity is ClientUnit unit && BattleEntityUtils.IsOwnEntity(unit) ? unit : null;

    private static bool TryGetHit(Predicate<ClientEntity> isWanted, out ClientEntity? entity, out Vector3 point)
    {
        foreach (var hit in m_hits)
        {
            (entity, point) = (hit.Collider!.GetComponent<ClientEntity>(), hit.Point);
            if (entity != null && isWanted(entity))
                return true;
        }
        (entity, point) = (null, default);
        return false;
    }

    /// <summary>The nearest, but aircraft first: they are the hardest to hit.</summary>
    private static bool TryGetNearUnit(Vector2 screenPoint, out ClientEntity? entity, out Vector3 point)
    {
        var reach = GestureManager.UnitSelectionSpotRadiusInPixels * GestureManager.UnitSelectionSpotRadiusInPixels;
        var best = (IsGrounded: true, DistanceSqr: float.MaxValue);
        entity = null;
        foreach (var side in ClientBattleContext.Sides.Values)
            foreach (var unit in side.Units)
            {
                if (!unit.IsCanClickable)
                    continue;
                var rank = (IsGrounded: !ClientUnitHelper.IsAircraft(unit),
                    DistanceSqr: Vector2.DistanceSquared(screenPoint, EntityPositionToScreenPoint(FieldCamera.CachedCamera, unit)));
                if (rank.DistanceSqr <= reach && rank.CompareTo(best) < 0)
                    (best, entity) = (rank, unit);
            }
        point = entity != null ? entity.TransformCache.Position : default;
        return entity != null;
    }
}

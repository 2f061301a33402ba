namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>
/// Flies a bullet to its target in the time that the model gave the shot. It is for the eye alone, and its place follows from the
/// time, so that no skipped frame bends the path.
/// </summary>
public abstract class AbstractBulletEngine : AbstractBulletComponent
{
    public Vector3 OriginalPosition { get; set; }
    public Vector3 TargetPosition { get; set; }

    /// <summary>As the model gave it, at height 0.</summary>
    public Vector3 RawTargetPosition { get; private set; }

    /// <summary>Of the present piece of the flight. All times are milliseconds of game time.</summary>
    public long StartTime { get; private set; }

    public int Duration { get; private set; }

    /// <summary>To where a miss comes down.</summary>
    public int DurationLong { get; private set; }

    public bool Missed { get; private set; }
    public IEntityInfo? ShooterInfo { get; private set; }
    public IEntityInfo? TargetInfo { get; private set; }
    public abstract BulletEngineType EngineType { get; }

    protected static int TickLength => LogicThread.ProcessLogicTimeout;
    protected int Elapsed => (int)(Utils.GetScaledMilliTicks() - StartTime);

    public override void Destroy()
    {
        Stop();
        ShooterInfo = TargetInfo = null;
        base.Destroy();
    }

    /// <summary>The bullet waits at the muzzle for its first targeting.</summary>
    public virtual void EngineInitiate(IEntityWeaponOwner shooter, ClientWeaponMuzzle muzzle, bool missed)
    {
        ShooterInfo = shooter.EntityInfo;
        SCDebug.AssertIsNotNull(ShooterInfo);
        OriginalPosition = TargetPosition = muzzle.Position;
        (RawTargetPosition, StartTime, Duration, DurationLong, Missed) = (Vector3.Zero, Utils.GetScaledMilliTicks(), 0, 0, missed);
    }

    /// <summary>May come again during the flight. With a next duration the flight turns, after a tick, to the next position.</summary>
    public virtual void Targeting(IEntityLiving? target, Vector3 rawTargetPosition, int duration, int durationLong, bool onTarget,
        Vector3 rawTargetPositionNext, int durationNext)
    {
        Start1();
        (TargetInfo, RawTargetPosition, StartTime) = (target?.EntityInfo, rawTargetPosition, Utils.GetScaledMilliTicks());
        (Duration, DurationLong) = durationNext < 1 ? (duration, durationLong) : (durationNext + TickLength, durationNext + TickLength);
        TargetPosition = CalculateTargetPosition(target, durationNext < 1 ? rawTargetPosition : rawTargetPositionNext, onTarget);
    }

    public abstract void GetExplosionPoint(IEntityLiving? hitEntity, out Vector3 point, out Quaternion rotation);

    protected static Vector3 OnSurface(Vector3 point) => BattleMap3DUtils.RaycastDownOnSurfaceFast(point.X, point.Z, out var hit) ? hit.Point : point;

    protected virtual Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget) => OnSurface(rawTargetPosition);

    protected abstract void Fly(int elapsed);

    /// <summary>Where a bullet that aims at a point of an entity meets its shape, and the way into it.</summary>
    protected void FindImpact(BulletMagnet magnet, Vector3 aim, out Vector3 point, out Quaternion rotation) =>
        (point, rotation) = magnet.Raycast(OriginalPosition, aim, out var hit)
            ? (hit.Point, BattleMap3DUtils.OrientateBullet(-hit.Normal))
            : (aim, Transform.Rotation);

    protected void TurnTo(Vector3 direction)
    {
        if (direction != Vector3.Zero)
            Transform.Rotation = BattleMap3DUtils.OrientateBullet(direction);
    }

    protected override void OnCreated() => Stop();

    protected override void OnUpdate()
    {
        if (ClientBattleContext.IsGraphicPaused)
            return;
        var elapsed = Math.Min(Elapsed, Duration);
        if (elapsed == Duration)
            Stop();
        Fly(elapsed);
    }
}

/// <summary>A straight line to some point of the target, which takes its end along; a miss lands beside it or flies on.</summary>
public class LinearBulletEngine : AbstractBulletEngine
{
    private Vector3 m_randomMagnetPoint, m_lastMagnetPosition;
    private Transform? m_magnet;

    public override BulletEngineType EngineType => BulletEngineType.Linear;

    public override void Targeting(IEntityLiving? target, Vector3 rawTargetPosition, int duration, int durationLong, bool onTarget,
        Vector3 rawTargetPositionNext, int durationNext)
    {
        m_randomMagnetPoint = target is not null ? target.BulletMagnet.GetRandomMagnetPoint() : Vector3.Zero;
        base.Targeting(target, rawTargetPosition, duration, durationLong, onTarget, rawTargetPositionNext, durationNext);
        TurnTo(TargetPosition - OriginalPosition);
        m_magnet = target is null || Missed ? null : target.BulletMagnet.MagnetTransform;
        m_lastMagnetPosition = m_magnet.IsAlive(out var magnet) ? magnet.Position : Vector3.Zero;
    }

    public override void GetExplosionPoint(IEntityLiving? hitEntity, out Vector3 point, out Quaternion rotation)
    {
        (point, rotation) = (TargetPosition, Transform.Rotation);
        if (hitEntity is not null && !Missed && hitEntity.BulletMagnet.MagnetCollider != null)
            FindImpact(hitEntity.BulletMagnet, hitEntity.BulletMagnet.MagnetTransform.Position + m_randomMagnetPoint, out point, out rotation);
    }

    protected override Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget)
    {
        if (target is null)
            return OnSurface(rawTargetPosition);
        var magnet = target.BulletMagnet;
        var aim = magnet.MagnetTransform.Position + m_randomMagnetPoint;
        if (!Missed)
            return magnet.Raycast(OriginalPosition, aim, out var hit) ? hit.Point : aim;
        return DurationLong == Duration ? OnSurface(magnet.GetRandomMissWorldPoint()) : Vector3.Lerp(OriginalPosition, aim, (float)DurationLong / Duration);
    }

    protected override void Fly(int elapsed)
    {
        if (m_magnet.IsAlive(out var magnet))
        {
            TargetPosition += magnet.Position - m_lastMagnetPosition;
            m_lastMagnetPosition = magnet.Position;
        }
        Transform.Position = Vector3.Lerp(OriginalPosition, TargetPosition, (float)elapsed / Duration);
        Bullet.PrefabSettings.Positioning(Transform.Position, TargetPosition);
    }
}

/// <summary>An arc over the straight line, as high as the weapon's gravity and the time of flight make it.</summary>
public abstract class AbstractBallisticBulletEngine : AbstractBulletEngine
{
    private Vector3 m_shooterPosition;
    private float m_halfGravity, m_peakTick;

    public override void EngineInitiate(IEntityWeaponOwner shooter, ClientWeaponMuzzle muzzle, bool missed)
    {
        base.EngineInitiate(shooter, muzzle, missed);
        m_shooterPosition = shooter.TransformCache.Position;
    }

    public override void Targeting(IEntityLiving? target, Vector3 rawTargetPosition, int duration, int durationLong, bool onTarget,
        Vector3 rawTargetPositionNext, int durationNext)
    {
        base.Targeting(target, rawTargetPosition, duration, durationLong, onTarget, rawTargetPositionNext, durationNext);
        m_halfGravity = BattleMap3DUtils.LogicSizeToWorldSize(Bullet.Prototype.Gravity) / 2;
        m_peakTick = duration / (2f * TickLength);
    }

    protected override Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget) =>
        OnSurface(rawTargetPosition) + (target is null ? FindSidewaysOffset(rawTargetPosition) : Vector3.Zero);

    protected override void Fly(int elapsed)
    {
        var share = Bullet.Prototype.Accelerating ? elapsed * (elapsed + 1f) / (Duration * (Duration + 1f)) : (float)elapsed / Duration;
        var fromPeak = (float)elapsed / TickLength - m_peakTick;
        var position = Vector3.Lerp(OriginalPosition, TargetPosition, share) + Axis.Up * (m_halfGravity * (m_peakTick * m_peakTick - fromPeak * fromPeak));
        TurnTo(position - Transform.Position);
        Transform.Position = position;
        Bullet.PrefabSettings.Positioning(position, TargetPosition);
    }

    /// <summary>Barrels side by side strike side by side. With the length of the barrel they would strike behind the target.</summary>
    private Vector3 FindSidewaysOffset(Vector3 goal)
    {
        var (offset, way) = ((OriginalPosition - m_shooterPosition) with { Y = 0 }, (goal - m_shooterPosition) with { Y = 0 });
        return way == Vector3.Zero ? offset : offset - way * (Vector3.Dot(offset, way) / way.LengthSquared());
    }
}

/// <summary>A flat arc into the target's side.</summary>
public class BallisticBulletEngine : AbstractBallisticBulletEngine
{
    public override BulletEngineType EngineType => BulletEngineType.Ballistic;

    public override void GetExplosionPoint(IEntityLiving? hitEntity, out Vector3 point, out Quaternion rotation) =>
        (point, rotation) = hitEntity is not null
            ? (TargetPosition, Transform.Rotation)
            : (OnSurface(RawTargetPosition), BattleMap3DUtils.OrientateBullet(-Axis.Up));

    protected override Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget) =>
        target is not null && !Missed && target.BulletMagnet.MagnetCollider != null
            ? rawTargetPosition with { Y = target.BulletMagnet.MagnetTransform.Position.Y }
            : base.CalculateTargetPosition(target, rawTargetPosition, onTarget);
}

/// <summary>A high arc that comes down on roofs.</summary>
public class BallisticHighBulletEngine : AbstractBallisticBulletEngine
{
    private const float AboveEverything = 1000;

    public override BulletEngineType EngineType => BulletEngineType.Ballistic_High;

    public override void GetExplosionPoint(IEntityLiving? hitEntity, out Vector3 point, out Quaternion rotation) =>
        (point, rotation) = (FindRoof(hitEntity, RawTargetPosition) ?? OnSurface(RawTargetPosition), BattleMap3DUtils.OrientateBullet(-Axis.Up));

    protected override Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget) =>
        (target is ClientBuilding && !Missed ? FindRoof(target, rawTargetPosition) : null) ?? base.CalculateTargetPosition(target, rawTargetPosition, onTarget);

    private static Vector3? FindRoof(IEntityLiving? entity, Vector3 point) =>
        entity is not null && entity.BulletMagnet.Raycast(point with { Y = AboveEverything }, point, out var hit) ? hit.Point : null;
}

namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Lifts a weapon's barrel for its target, and hands it back to the model's clips gently when the target is lost.</summary>
public abstract class AbstractWeaponEngine(AbstractClientEnginedWeapon weapon)
{
    private const float MaxRotationTime = 3;

    private Quaternion? m_currentRotation;
    private bool m_hasTargetBefore;
    private float m_handBackTime;

    public AbstractClientEnginedWeapon Weapon => weapon;
    public bool IsOwnerMoving => weapon.Owner is ClientUnit { IsMoving: true };

    /// <summary>The argument holds the angles that the turret has just been given.</summary>
    public void UpdateRotation(Vector3 rotation)
    {
        var pivot = weapon.WeaponTransformVert!;
        m_currentRotation ??= pivot.LocalRotation;
        if (weapon.Target is not null)
            Aim(pivot, pivot == weapon.WeaponTransformHorz ? rotation : weapon.OriginalRotationVert);
        else if (m_hasTargetBefore)
            HandBack(pivot);
    }

    public abstract float CalculateVerticalAngle();

    private void Aim(Transform pivot, Vector3 rest)
    {
        // The angle counts from the barrel at rest; measured from last frame's aim it would swing back and forth.
        pivot.LocalRotation = MathEx.FromEuler(rest);
        weapon.VerticalAngle = CalculateVerticalAngle();
        TurnTowards(pivot, MathEx.FromEuler(rest + weapon.RotationFactorVert * weapon.VerticalAngle));
        m_hasTargetBefore = true;
    }

    private void HandBack(Transform pivot)
    {
        if (pivot.LocalRotation != m_currentRotation && !IsOwnerMoving)
        {
            TurnTowards(pivot, pivot.LocalRotation);
            m_handBackTime += Clock.Delta;
            if (m_handBackTime <= MaxRotationTime)
                return;
        }
        m_hasTargetBefore = false;
        m_handBackTime = 0;
    }

    private void TurnTowards(Transform pivot, Quaternion goal)
    {
        pivot.LocalRotation = MathEx.TurnTowards(m_currentRotation!.Value, goal, weapon.RotationSpeed * Clock.Delta);
        m_currentRotation = pivot.LocalRotation;
    }
}

/// <summary>The farther the target, the higher the barrel.</summary>
public class WeaponEngineBallistic(AbstractClientEnginedWeapon weapon) : AbstractWeaponEngine(weapon)
{
    private const float NearSquared = 3 * 3, FarSquared = 12 * 12;

    public override float CalculateVerticalAngle()
    {
        var squared = Util3d.Vector3To2(Weapon.Target!.TargetPosition - Weapon.Owner.TransformCache.Position).LengthSquared();
        return MathEx.Lerp(Weapon.VerticalAngleMin, Weapon.VerticalAngleMax, (squared - NearSquared) / (FarSquared - NearSquared));
    }
}

/// <summary>Points the barrel at the target; upwards is negative.</summary>
public class WeaponEngineDirectedToTarget(AbstractClientEnginedWeapon weapon) : AbstractWeaponEngine(weapon)
{
    private const float BehindFrom = 120;

    private bool m_supressError;

    public override float CalculateVerticalAngle()
    {
        Vector3 direction = FiringDirection(), up = Weapon.Owner.Orientation;
        var toTarget = Weapon.Target!.TargetPosition - Weapon.WeaponTransformVert!.Position;

        // The turret may still be turning: the target is moved sideways, at its height, into the plane in which the barrel swings.
        var normal = Vector3.Cross(direction, up);
        var sideways = normal with { Y = 0 };
        var inPlane = sideways == Vector3.Zero ? toTarget : toTarget - sideways * (Vector3.Dot(normal, toTarget) / sideways.LengthSquared());
        var angle = MathEx.Angle(direction, inPlane);
        if (angle > BehindFrom)
            angle = 180 - angle;
        return Math.Clamp(Vector3.Dot(up, toTarget) > 0 ? -angle : angle, Weapon.VerticalAngleMin, Weapon.VerticalAngleMax);
    }

    private Vector3 FiringDirection()
    {
        var sum = Vector3.Zero;
        foreach (var muzzle in Weapon.Muzzles)
            sum += muzzle.Orientation;
        if (Weapon.Muzzles.Length > 0)
            return Vector3.Normalize(sum);
        var problem = GetType().Name + ".CalculateVerticalAngle::No muzzles";
        if (!m_supressError)
            SCDebug.Error($"{problem} (entityId={Weapon.Owner.Id}, gameObject={Weapon.Owner.GameObjectCache.Name})", problem);
        m_supressError = true;
        return Axis.Right;
    }
}

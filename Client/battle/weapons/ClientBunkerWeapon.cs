/*
 * Chooses a group of fixed muzzles anew for every shot, by the distance from the target to the
 * group's first muzzle. OnCreated builds the muzzles from the template's transforms; GetNextMuzzle
 * then finds the group and lets the base class go round its muzzles.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>A weapon without a turret: of its groups of fixed muzzles the one nearest to the target fires.</summary>
public class ClientBunkerWeapon : AbstractClientWeapon
{
    [FromTemplate] private ClientWeaponMuzzleGroup[] m_muzzles = [];
    private ClientWeaponMuzzleGroup? m_currentMuzzleGroup;

    public override bool IsMuzzleRotatedToTarget => true;

    public override void Initiate(IEntityWeaponOwner owner, WeaponType prototype, float angle)
    {
        base.Initiate(owner, prototype, angle);
        m_currentMuzzleGroup = null;
    }

    public override ClientWeaponMuzzle? GetNextMuzzle()
    {
        var nearest = FindNearestMuzzleGroup();
        // The index belongs to the former group: 2, left by a group of three, would overrun a
        // group of two. Without a target the reset also clears CurrentMuzzle.
        if (nearest == null || nearest != m_currentMuzzleGroup)
            NextMuzzleReset();
        m_currentMuzzleGroup = nearest;
        return nearest == null ? null : GetNextMuzzle(nearest.Muzzles);
    }

    protected override void OnCreated()
    {
        if (m_muzzles.Length == 0)
            ReportNoMuzzles();
        foreach (var group in m_muzzles)
            group.Initiate(this);
    }

    private ClientWeaponMuzzleGroup? FindNearestMuzzleGroup()
    {
        if (Target is null)
            return null;
        ClientWeaponMuzzleGroup? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var group in m_muzzles)
        {
            // An empty group gets the least distance so far, which the strict comparison below
            // refuses. On a tie the earlier group stays.
            var distance = group.Muzzles.Length > 0 ? Vector3.DistanceSquared(Target.TargetPosition, group.Muzzles[0].Position) : least;
            if (distance < least)
                (nearest, least) = (group, distance);
        }
        return nearest;
    }

    public class ClientWeaponMuzzleGroup
    {
        private Transform[] m_muzzles = [];
        private ClientWeaponMuzzle[] m_muzzlesObj = [];

        public ClientWeaponMuzzle[] Muzzles => m_muzzlesObj;

        public void Initiate(ClientBunkerWeapon weapon) => m_muzzlesObj = weapon.MakeMuzzles(m_muzzles);
    }
}

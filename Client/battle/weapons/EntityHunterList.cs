namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>The weapons that aim at one target.</summary>
public abstract class AbstractEntityHunterList
{
    public abstract void HunterTargeted(AbstractClientWeapon weapon);

    public abstract void HunterUntargeted(AbstractClientWeapon weapon);
}

/// <summary>Lets all weapons drop a unit or a building before its object serves another.</summary>
public class EntityHunterList(IClientEntityVictimable victim) : AbstractEntityHunterList
{
    private const int ListCapacityDefault = 16;

    private readonly List<AbstractClientWeapon> m_hunters = new(ListCapacityDefault);
    private bool m_isBusy;

    public int IndexOf(AbstractClientWeapon weapon) => m_hunters.IndexOf(weapon);

    public override void HunterTargeted(AbstractClientWeapon weapon)
    {
        SCDebug.Assert(!m_isBusy);
        m_hunters.Add(weapon);
    }

    public override void HunterUntargeted(AbstractClientWeapon weapon)
    {
        if (!m_isBusy && !m_hunters.Remove(weapon))
            SCDebug.Fail();
    }

    public void FreeVictim()
    {
        SCDebug.Assert(!m_isBusy);
        m_isBusy = true;
        try
        {
            foreach (var hunter in m_hunters)
            {
                SCDebug.Assert(ReferenceEquals(hunter.Target, victim));

                // In this order: the owner looks whether any of its weapons still aims.
                hunter.Targeting(null);
                hunter.Owner.HunterTargeting(null);
            }
        }
        finally
        {
            m_hunters.Clear();
            m_isBusy = false;
        }
    }
}

/// <summary>For targets that never go away.</summary>
public class EntityHunterEmptyList : AbstractEntityHunterList
{
    public static EntityHunterEmptyList Instance { get; } = new();

    public override void HunterTargeted(AbstractClientWeapon weapon)
    {
    }

    public override void HunterUntargeted(AbstractClientWeapon weapon)
    {
    }
}

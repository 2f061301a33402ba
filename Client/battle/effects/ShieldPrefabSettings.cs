namespace com.stonecrow.vyr.scenes.battle.effects;

public class ShieldParticleSystemItem
{
    public ParticleEmitter Emitter { get; set; } = null!;

    /// <summary>How long it goes on after the effect is switched off, in seconds.</summary>
    public float StopDelay { get; set; }
}

/// <summary>A lasting effect that follows a unit. Switched off, it runs out; where nobody sees it, it ends at once.</summary>
public abstract class AbstractShieldPrefabSettings : AbstractFlashPrefabSettings, IFlashVisable
{
    [FromTemplate] private ShieldParticleSystemItem[] m_shieldPS = [];
    private Transform? m_carrier;
    private bool m_isOn;
    private float? m_offTime;
    private int m_layer;

    public override void Destroy()
    {
        (m_isOn, m_offTime, m_carrier) = (false, null, null);
        base.Destroy();
    }

    public void ShieldOn(Transform carrier)
    {
        (m_isOn, m_offTime, m_carrier) = (true, null, carrier);
        foreach (var item in m_shieldPS)
            item.Emitter.Play(false);
    }

    public void ShieldOff()
    {
        if (!m_isOn)
            return;
        (m_isOn, m_offTime) = (false, Clock.Time);
        if (ClientBattleContext.IsFlashFastDestroy)
            FlashDestroy();
    }

    public void SetVisible(bool visible)
    {
        if (visible)
            BecameVisible();
        else
            BecameInvisible();
    }

    public void BecameVisible()
    {
        if (m_isOn)
            SetLayer(m_layer);
    }

    public void BecameInvisible() => SetLayer(HiddenLayer);

    protected override void OnCreated()
    {
        foreach (var item in m_shieldPS)
            SCDebug.AssertIsNotNull(item.Emitter);
        m_layer = m_shieldPS.Length > 0 ? m_shieldPS[0].Emitter.SceneObject.Layer : HiddenLayer;
    }

    protected override void OnLateUpdate()
    {
        // The model of a dead carrier may serve another unit before the effect has run out.
        if (m_carrier != null && m_carrier.SceneObject.ActiveInHierarchy)
            Transform.Position = m_carrier.Position;
        else
            m_carrier = null;
        if (m_offTime is { } offTime && (RunOut(Clock.Time - offTime) || !AnimationHelper.IsFogVisible(Transform.Position, false)))
            FlashDestroy();
    }

    /// <summary>Whether nothing is left of it.</summary>
    private bool RunOut(float seconds)
    {
        var isOver = true;
        foreach (var item in m_shieldPS)
        {
            if (seconds >= item.StopDelay)
                item.Emitter.Stop(false);
            isOver &= !item.Emitter.IsPlaying && item.Emitter.ParticleCount == 0;
        }
        return isOver;
    }

    private void SetLayer(int layer)
    {
        foreach (var item in m_shieldPS)
            item.Emitter.SceneObject.Layer = layer;
    }
}

// A unit has at most one effect of each of these kinds.
public class ShieldEmitPrefabSettings : AbstractShieldPrefabSettings;

public class UnderShieldPrefabSettings : AbstractShieldPrefabSettings;

public class FoggerEmitPrefabSettings : AbstractShieldPrefabSettings;

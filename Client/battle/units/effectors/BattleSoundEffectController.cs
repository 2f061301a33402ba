namespace com.stonecrow.vyr.scenes.battle.ember;

/// <summary>Keeps the sounds going that many units share.</summary>
public class BattleSoundEffectController : SceneComponent
{
    private static readonly RoutineWait Cycle = RoutineWait.Seconds(0.2f), SilentCycle = RoutineWait.Seconds(1);

    private readonly List<AbstractBattleSoundEffectManager> m_soundEffectManager = [new BattleHelicopterSoundEffectManager()];
    private int m_unitsVersion = -1;

    protected override void OnEnabled()
    {
        if (ClientContext.Quality is { Sounds: true })
            StartRoutine(Run());
    }

    protected override void OnDisabled()
    {
        StopAllRoutines();
        StopAllSounds();
    }

    private IEnumerator Run()
    {
        while (true)
        {
            var isAllowed = ClientBattleContext.Units != null && BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled();
            if (isAllowed)
                UpdateSounds();
            else
                StopAllSounds();
            yield return isAllowed ? Cycle : SilentCycle;
        }
    }

    private void UpdateSounds()
    {
        var units = ClientBattleContext.Units;
        foreach (var manager in m_soundEffectManager)
        {
            if (units.Version != m_unitsVersion)
                manager.UndateUnits(units.Values);
            manager.UpdateSounds();
        }
        m_unitsVersion = units.Version;
    }

    private void StopAllSounds() => m_soundEffectManager.ForEach(static manager => manager.StopAllSounds());
}

/// <summary>Plays each sound once for all units that make it, in the middle of those that live and are seen.</summary>
public abstract class AbstractBattleSoundEffectManager
{
    private readonly Dictionary<string, List<ClientUnit>> m_units = [];
    private readonly Dictionary<string, PlayingSound> m_audioObjects = [];

    public void UndateUnits(IEnumerable<ClientUnit> units)
    {
        foreach (var group in m_units.Values)
            group.Clear();
        foreach (var unit in units)
        {
            if (!MatchUnit(unit) || GetAudioID(unit) is not { } id)
                continue;
            if (!m_units.TryGetValue(id, out var group))
                m_units[id] = group = [];
            group.Add(unit);
        }
    }

    public void UpdateSounds()
    {
        foreach (var (id, units) in m_units)
        {
            var sound = m_audioObjects.GetValueOrDefault(id);
            if (FindCentre(units) is not { } centre)
                Stop(id);
            else if (sound != null)
                sound.Transform.Position = centre;
            else if (AudioHelper.PlaySound(id, centre).IsAlive(out var started))
                m_audioObjects[id] = started;
        }
    }

    public void StopAllSounds()
    {
        foreach (var id in m_units.Keys)
            Stop(id);
    }

    protected abstract bool MatchUnit(ClientUnit unit);

    protected abstract string? GetAudioID(ClientUnit unit);

    private static Vector3? FindCentre(List<ClientUnit> units)
    {
        var (sum, count) = (Vector3.Zero, 0);
        foreach (var unit in units)
            if (!unit.IsDead && unit.IsVisible)
                (sum, count) = (sum + unit.Transform.Position, count + 1);
        return count > 0 ? sum / count : null;
    }

    private void Stop(string id)
    {
        if (m_audioObjects.Remove(id, out var sound) && sound != null)
            sound.Stop();
    }
}

public class BattleHelicopterSoundEffectManager : AbstractBattleSoundEffectManager
{
    protected override bool MatchUnit(ClientUnit unit) => ClientUnitHelper.IsHelicopter(unit);

    protected override string? GetAudioID(ClientUnit unit) =>
        unit.GetComponent<UnitHelicopterMoveSoundEffector>().IsAlive(out var effector) ? Enum.GetName(effector.MoveSound) : null;
}

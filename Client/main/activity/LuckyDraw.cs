namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// A light that circles a ring of slots, slows down and stops where it is told to. Each slot has a child "effect" with a
/// <see cref="TweenPlayer"/>: its tweens of group 0 play when the light passes, those of group 1 when it stops.
/// </summary>
public sealed class LuckyDraw : SceneComponent
{
    private const int Passing = 0, Landing = 1;

    [FromTemplate] public Transform container = null!;
    [FromTemplate] public int firstCircle = 2, otherCircle;

    /// <summary>Steps a second, at the end and at the beginning.</summary>
    [FromTemplate] public float speedSlow = 10, speedFast = 20;

    /// <summary>How long the light stays before it goes on.</summary>
    [FromTemplate] public float interval = 1;

    /// <summary>Of each step, and of the stop; none without a name.</summary>
    [FromTemplate] public string sound1 = "", sound2 = "";

    private readonly List<TweenPlayer> m_effects = [];
    private int m_curIdx;
    private Action<int>? m_onProgress;
    private Action? m_onFinish;

    /// <summary>Told of each slot where it stops.</summary>
    public void SetProgressListener(Action<int> listener) => m_onProgress = listener;

    public void SetFinishListener(Action listener) => m_onFinish = listener;

    public void Play(int[] slots)
    {
        StopAllRoutines();
        StartRoutine(Run(slots));
    }

    public void Clear() => m_effects.ForEach(effect => effect.SetActive(false));

    protected override void OnCreated()
    {
        foreach (var slot in container)
            m_effects.Add(slot.Find("effect")!.GetComponent<TweenPlayer>()!);
    }

    protected override void OnEnabled() => Clear();

    protected override void OnDisabled() => StopAllRoutines();

    private IEnumerator Run(int[] slots)
    {
        foreach (var (index, slot) in slots.Index())
            yield return StartRoutine(RunTo(slot, index == 0 ? firstCircle : otherCircle));
        Clear();
        m_onFinish?.Invoke();
    }

    private IEnumerator RunTo(int slot, int laps)
    {
        int count = m_effects.Count, steps = laps * count + (slot > m_curIdx ? 0 : count) + slot - m_curIdx;
        for (var step = 0; step < steps; step++)
        {
            Flash((m_curIdx + step) % count, Passing);
            yield return RoutineWait.Seconds(float.Lerp(1 / speedFast, 1 / speedSlow, (float)step / steps));
        }
        m_curIdx = slot;
        m_onProgress?.Invoke(slot);
        Flash(slot, Landing);
        yield return RoutineWait.Seconds(interval);
        m_effects[slot].SetActive(false);
    }

    private void Flash(int slot, int group)
    {
        m_effects[slot].SetActive(true);
        m_effects[slot].Group = group;
        m_effects[slot].Play(true);
        string sound = group == Passing ? sound1 : sound2;
        if (sound != "")
            AudioHelper.PlaySound(sound);
    }
}

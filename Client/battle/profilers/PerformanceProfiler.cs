/*
 * Measures frame rates while a battle runs, using two windows that count the same frames: one
 * second long for the lowest rate and five seconds long for the mean. When the long window fills,
 * OnUpdate adds one entry to both lists, so they stay equally long. OnCreated registers the
 * component in ClientBattleContext when the battle has a server, and the getters report what has
 * been gathered so far.
 */
namespace com.stonecrow.vyr.scenes.battle.logging;

/// <summary>Measures the frame rate of a battle with a server: for every five seconds the mean and the worst second.</summary>
public sealed class PerformanceProfiler : SceneComponent
{
    private const float UpdateInterval = 5;
    private const int PoorRate = 10;

    private readonly List<int> m_fpsList = new(128), m_fpsMinList = new(128);
    /// <summary>
    /// Neither may become readonly: CountFrame changes the struct in place and would then work on a
    /// copy, so no window would ever fill.
    /// </summary>
    private Window m_second, m_interval;
    /// <summary>
    /// -1 means that no full second has been measured yet; GetMinFps can return it.
    /// </summary>
    private int m_fpsMin = -1, m_fpsMinOfInterval = -1;

    public string GetFpsStatistics() => Print(m_fpsList);

    public string GetMinFpsStatistics() => Print(m_fpsMinList);

    public int GetMinFps() => m_fpsMin;

    public int GetAverageFps() => m_fpsMinList.Count == 0 ? 0 : m_fpsMinList.Sum() / m_fpsMinList.Count;

    protected override void OnCreated()
    {
        Enabled = BattleStartModeHelper.IsWithServer;
        if (!Enabled)
            return;
        SCDebug.Assert(ClientBattleContext.PerformanceProfiler == null);
        ClientBattleContext.PerformanceProfiler = this;
    }

    protected override void OnUpdate()
    {
        // Frames skipped here add neither a count nor time, so a half-filled window goes on where
        // it stopped.
        if (ClientBattleContext.BattleState != BattleState.Run || ClientBattleContext.IsGraphicPaused)
            return;
        // Counted before the interval, so that a second ending in the same frame still belongs to
        // it. An interval holds at least one full second, so no -1 gets into the list.
        if (m_second.CountFrame(1) is { } rate)
            (m_fpsMin, m_fpsMinOfInterval) = (Lower(m_fpsMin, rate), Lower(m_fpsMinOfInterval, rate));
        if (m_interval.CountFrame(UpdateInterval) is not { } mean)
            return;
        m_fpsList.Add(mean);
        m_fpsMinList.Add(m_fpsMinOfInterval);
        m_fpsMinOfInterval = -1;
    }

    private static int Lower(int known, int rate) => known == -1 ? rate : Math.Min(known, rate);

    /// <summary>
    /// Marks rates below PoorRate: 9 and 25 become "9!,25".
    /// </summary>
    private static string Print(List<int> rates) =>
        rates.Count == 0 ? "0" : string.Join(',', rates.Select(rate => rate < PoorRate ? rate + "!" : rate.ToString()));

    private struct Window
    {
        private float time;
        private int frames;

        /// <summary>The rate, whenever the window is full.</summary>
        public int? CountFrame(float length)
        {
            frames++;
            if ((time += Clock.RealDelta) < length)
                return null;
            // Divides by the time really elapsed, which can exceed the length: 30 frames in 1.02
            // seconds give 29. The excess isn't carried into the next window.
            var rate = (int)MathF.Round(frames / time);
            this = default;
            return rate;
        }
    }
}

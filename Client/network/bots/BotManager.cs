/*
 * Starts one bot a second until m_BotTotalNum of them are in the list, runs them in the fixed
 * update, puts a new bot in the place of a finished one and disposes them at the end.
 */
namespace com.stonecrow.ember.network;

/// <summary>Keeps a number of bots busy. They start one after another; who has finished starts anew.</summary>
public class BotManager : SceneComponent
{
    private readonly List<Bot> m_Bots = [];
    private int m_idSN = 1;

    public int m_BotTotalNum { get; set; } = 1;

    public IReadOnlyList<Bot> Bots => m_Bots;

    protected override void OnCreated()
    {
        ClientContext.m_BotState = true;
        StartRoutine(CreateBots());
    }

    protected override void OnFixedUpdate()
    {
        foreach (var bot in m_Bots)
            bot.Update();
        // One finished bot a step is replaced; others wait for the next steps. The new one keeps
        // the id, so m_idSN counts just the bots that CreateBots makes.
        var finished = m_Bots.FindIndex(bot => bot.IsFinish);
        if (finished < 0)
            return;
        var id = m_Bots[finished].GetID();
        m_Bots[finished].Dispose();
        m_Bots.RemoveAt(finished);
        m_Bots.Add(new Bot(id));
    }

    protected override void OnDestroyed()
    {
        foreach (var bot in m_Bots)
            bot.Dispose();
        m_Bots.Clear();
    }

    private IEnumerator CreateBots()
    {
        while (m_Bots.Count < m_BotTotalNum)
        {
            m_Bots.Add(new Bot(m_idSN++));
            yield return RoutineWait.Seconds(1);
        }
    }
}

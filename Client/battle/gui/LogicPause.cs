namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Holds the logic thread before its next tick and freezes the picture. Its owner resumes when it is destroyed.</summary>
internal sealed class LogicPause
{
    private System.Threading.ManualResetEvent? m_logicWaitHandle;
    private Locker? m_graphics;

    public bool IsPaused => m_logicWaitHandle != null;

    public void Pause()
    {
        if (IsPaused)
            return;
        m_graphics = ClientBattleContext.LogicManager.PauseGraphicsLocker;
        m_graphics.Lock(this);
        ClientBattleContext.LogicExecutor.AddWaitHandle(m_logicWaitHandle = new(false));
    }

    public void Resume()
    {
        m_logicWaitHandle?.Set();
        m_graphics?.Unlock(this);
        (m_logicWaitHandle, m_graphics) = (null, null);
    }
}

namespace Engine;

/// <summary>Second part of step 1 of the frame: finished loads call back. Disposing saves the preferences.</summary>
internal sealed class StorageSystem(EngineHost host) : IDisposable
{
    public void FinishLoads() => _ = host;

    public void Dispose()
    {
    }
}

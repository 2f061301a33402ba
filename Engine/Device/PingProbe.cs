namespace Engine;

/// <summary>Measures the way to an address and back once.</summary>
public sealed class PingProbe : IDisposable
{
    public PingProbe(string address) => throw new NotImplementedException();

    public bool IsDone => throw new NotImplementedException();
    public int Milliseconds => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}

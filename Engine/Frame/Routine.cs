namespace Engine;

/// <summary>A method that goes on over several frames.</summary>
public sealed class Routine
{
    internal Routine()
    {
    }

    public bool IsRunning => throw new NotImplementedException();
}

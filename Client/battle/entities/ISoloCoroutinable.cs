namespace com.stonecrow.ember;

/// <summary>Runs routines for others. They end with all its own, and when its object is deactivated.</summary>
public interface ISoloCoroutinable
{
    Routine StartRoutine(IEnumerator steps, string? key = null);

    void StopRoutine(string key);

    void StopRoutine(Routine? routine);

    void StopAllRoutines();
}

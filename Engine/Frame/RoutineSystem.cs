namespace Engine;

/// <summary>The places of a frame at which routines go on.</summary>
internal enum RoutinePass { FixedStep, Update, EndOfFrame }

/// <summary>All running routines and delayed calls, in the order in which they were started.</summary>
internal sealed class RoutineSystem
{
    readonly List<Routine> routines = [];
    readonly List<DelayedCall> calls = [];

    /// <summary>Counts all frames, undrawn ones too.</summary>
    public int Frame { get; set; }

    /// <summary>Counts the passes, so that none goes on with the same routine twice.</summary>
    public int Pass { get; private set; }

    public void Start(Routine routine)
    {
        routines.Add(routine);
        routine.Start();
    }

    public void Resume(RoutinePass pass)
    {
        Pass++;
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            routines[i].Resume(pass);
        routines.RemoveAll(static routine => !routine.IsRunning);
    }

    /// <summary>Who waited for a routine goes on in the same frame.</summary>
    public void ResumeAfter(Routine ended)
    {
        for (int i = 0; i < routines.Count; i++)
            if (routines[i].IsWaitingFor(ended))
                routines[i].Advance();
    }

    public void CallLater(SceneComponent target, string method, float seconds) =>
        calls.Add(new(target, method, Clock.ExactTime + seconds, Frame));

    public void CancelCalls(SceneComponent target, string? method)
    {
        for (int i = 0; i < calls.Count; i++)
            if (ReferenceEquals(calls[i].Target, target) && (method == null || calls[i].Method == method))
                calls[i] = default;
    }

    public void RunCalls()
    {
        int count = calls.Count;
        for (int i = 0; i < count; i++)
        {
            DelayedCall call = calls[i];
            if (call.Target == null || call.Frame == Frame || Clock.ExactTime < call.Due)
                continue;
            calls[i] = default;
            Messages.Call(call.Target, call.Method, default(NoValue));
        }
        calls.RemoveAll(static call => call.Target == null);
    }

    readonly record struct DelayedCall(SceneComponent? Target, string Method, double Due, int Frame);
}

/*
 * Runs an iterator method over several frames, with a stack of nested iterators whose innermost
 * one lies on top. Start and Resume lead to Advance, which steps the top iterator until it yields
 * something to wait for; Await notes that wait, and IsDue tells in later passes whether it is
 * over. RoutineSystem calls Resume in its passes. When a routine ends by itself, End has the
 * system wake the routines that wait for it.
 */
using System.Collections;

namespace Engine;

/// <summary>A method that goes on over several frames.</summary>
public sealed class Routine
{
    readonly SceneComponent owner;
    readonly Stack<IEnumerator> steps = new(1);
    object? awaited;
    /// <summary>
    /// Has a meaning only while a SecondsWait is awaited.
    /// </summary>
    double due;
    /// <summary>
    /// When the wait began, so that IsDue does not let it end in the same pass.
    /// </summary>
    int askedInFrame, askedInPass;
    /// <summary>
    /// True while Advance runs the iterators. It keeps Resume from entering them again and Stop
    /// from disposing one in the middle of its step.
    /// </summary>
    bool isStepping;

    internal Routine(SceneComponent owner, IEnumerator steps, string? key)
    {
        this.owner = owner;
        this.steps.Push(steps);
        Key = key;
    }

    public bool IsRunning { get; private set; }
    internal string? Key { get; }

    internal void Start()
    {
        IsRunning = true;
        Advance();
    }

    /// <summary>A step that is running goes on to its next yield.</summary>
    internal void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        owner.Forget(this);
        // Within a step the iterators stay open; Advance closes them as soon as the step returns.
        if (!isStepping)
            CloseSteps();
    }

    internal bool IsWaitingFor(Routine other) => IsRunning && !isStepping && ReferenceEquals(awaited, other);

    /// <summary>Goes on if its wait is over in this pass; an exception in a wait of the game's own ends the routine.</summary>
    internal void Resume(RoutinePass pass)
    {
        try
        {
            if (!IsRunning || isStepping || !IsDue(pass))
                return;
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, owner);
            End();
            return;
        }
        Advance();
    }

    internal void Advance()
    {
        RoutineSystem system = EngineHost.Current.RoutineSystem;
        isStepping = true;
        bool waits = false;
        try
        {
            while (IsRunning && !waits && steps.Count > 0)
            {
                if (steps.Peek().MoveNext())
                    waits = IsRunning && Await(steps.Peek().Current, system);
                else
                    steps.Pop();
            }
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, owner);
            // An exception in an inner iterator ends the whole routine; the outer ones do not get
            // to catch it.
            waits = false;
        }
        isStepping = false;
        if (!IsRunning)
            CloseSteps();
        else if (!waits)
            End();
    }

    void End()
    {
        Stop();
        EngineHost.Current.RoutineSystem.ResumeAfter(this);
    }

    /// <summary>Whether there is something to wait for; steps of another method begin at once.</summary>
    bool Await(object? value, RoutineSystem system)
    {
        if (value is Routine { IsRunning: false })
            return false;
        if (value is IEnumerator inner)
        {
            steps.Push(inner);
            return false;
        }
        awaited = value;
        askedInFrame = system.Frame;
        askedInPass = system.Pass;
        if (value is SecondsWait wait)
            due = Clock.ExactTime + wait.Length;
        return true;
    }

    bool IsDue(RoutinePass pass)
    {
        EngineHost host = EngineHost.Current;
        // ResumeAfter may have advanced this routine earlier in the pass, before the system's loop
        // comes to it.
        if (askedInPass == host.RoutineSystem.Pass)
            return false;
        if (awaited is Routine other)
            return !other.IsRunning;
        if (ReferenceEquals(awaited, RoutineWait.FixedStep))
            return pass == RoutinePass.FixedStep;
        if (ReferenceEquals(awaited, RoutineWait.EndOfFrame))
            return pass == RoutinePass.EndOfFrame;
        // Null and unknown values end up here too, and go on in the first Update pass of a later
        // frame.
        if (pass != RoutinePass.Update || askedInFrame == host.RoutineSystem.Frame)
            return false;
        return awaited switch
        {
            SecondsWait => Clock.ExactTime >= due,
            PolledWait wait => !wait.KeepWaiting,
            _ => true,
        };
    }

    /// <summary>Lets the <c>finally</c> blocks of an unfinished method run.</summary>
    void CloseSteps()
    {
        // Innermost first, as if the calls were unwound. Each failure is caught by itself, so that
        // the outer iterators still get closed.
        while (steps.TryPop(out IEnumerator? open))
        {
            try
            {
                (open as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, owner);
            }
        }
    }
}

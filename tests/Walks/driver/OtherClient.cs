using System.Diagnostics;
using System.IO;
using System.IO.Pipes;
using System.Text;

namespace Walks;

/// <summary>
/// A further client of a walk, in its own process. It has its own copy of the walk, on which it does what it is told, and runs
/// frame by frame with all others.
/// </summary>
internal sealed class OtherClient
{
    private readonly Walk walk;
    private readonly string walkName;
    private readonly Place place;
    private readonly StringBuilder output = new();
    private Process? process;
    private BinaryWriter orders = null!;
    private BinaryReader reports = null!;
    private bool isBusy;
    private string result = "";

    public OtherClient(Walk walk, string walkName, Place place)
    {
        (this.walk, this.walkName, this.place) = (walk, walkName, place);
        Start();
    }

    public bool IsRunning => process != null;

    public IEnumerable<int> ProcessIds => process == null ? [] : [process.Id];

    /// <summary>Does it there and waits for its end. The deed may use the walk and local numbers, texts and lists of them.</summary>
    public void Do(Action deed)
    {
        Begin(deed);
        Finish();
    }

    /// <summary>The same, with a result that JSON can carry.</summary>
    public T Ask<T>(Func<T> question)
    {
        Send(question);
        Finish();
        return Deeds.ReadResult<T>(result);
    }

    /// <summary>The walk goes on while it is done there.</summary>
    public void Begin(Action deed) => Send(deed);

    public void Finish()
    {
        while (isBusy)
            walk.Step();
    }

    /// <summary>Closes its window.</summary>
    public void Quit()
    {
        Do(() => { });
        orders.Write((byte)Order.Quit);
        process!.WaitForExit();
        Kill();
    }

    /// <summary>As a power cut would.</summary>
    public void Kill()
    {
        if (process == null)
            return;
        process.Kill();
        process.WaitForExit();
        process.Dispose();
        (process, isBusy) = (null, false);
    }

    /// <summary>A new process with the same data folder.</summary>
    public void Start()
    {
        var to = new AnonymousPipeServerStream(PipeDirection.Out, HandleInheritability.Inheritable);
        var from = new AnonymousPipeServerStream(PipeDirection.In, HandleInheritability.Inheritable);
        process = WalkRunner.StartSelf(["--follow", walkName, place.Name, place.Output, place.Data, place.Server.AbsoluteUri,
            GameClock.UtcNow.ToUnixTimeMilliseconds().ToString(), to.GetClientHandleAsString(), from.GetClientHandleAsString()]);
        to.DisposeLocalCopyOfClientHandle();
        from.DisposeLocalCopyOfClientHandle();
        process.ErrorDataReceived += (_, line) => output.AppendLine(line.Data);
        process.BeginErrorReadLine();
        process.BeginOutputReadLine();
        (orders, reports) = (new BinaryWriter(to), new BinaryReader(from));
    }

    internal void BeginFrame(float seconds)
    {
        if (process == null)
            return;
        orders.Write((byte)Order.Frame);
        orders.Write(seconds);
    }

    internal void EndFrame()
    {
        if (process != null)
            ReadReport();
    }

    private void Send(Delegate deed)
    {
        Finish();
        orders.Write((byte)Order.Do);
        orders.Write(Deeds.Write(deed));
        isBusy = true;
        ReadReport();
    }

    private void ReadReport()
    {
        try
        {
            var report = (Report)reports.ReadByte();
            if (report == Report.Ready)
                return;
            (isBusy, result) = (false, reports.ReadString());
            if (report == Report.Failed)
                throw new WalkException($"{place.Name}: {result}");
        }
        catch (EndOfStreamException)
        {
            process!.WaitForExit();
            throw new WalkException($"{place.Name} has crashed:\n{output}");
        }
    }
}

internal enum Order : byte { Frame, Do, Quit }

/// <summary>Each order gets one report.</summary>
internal enum Report : byte { Ready, Done, Failed }

/// <summary>The leading process, as a further client knows it.</summary>
internal sealed class Leader(string ordersHandle, string reportsHandle)
{
    private readonly BinaryReader orders = new(new AnonymousPipeClientStream(PipeDirection.In, ordersHandle));
    private readonly BinaryWriter reports = new(new AnonymousPipeClientStream(PipeDirection.Out, reportsHandle));

    /// <summary>Follows orders until the last one.</summary>
    public void Serve(Walk walk, Action<float> runFrame, Action<Action> check)
    {
        for (Order order; (order = (Order)orders.ReadByte()) != Order.Quit;)
        {
            if (order == Order.Do)
            {
                Do(walk, orders.ReadString(), check);
                continue;
            }
            runFrame(orders.ReadSingle());
            reports.Write((byte)Report.Ready);
        }
    }

    /// <summary>In the middle of a deed: waits until all go on, and returns the frame's length.</summary>
    public float NextFrame()
    {
        reports.Write((byte)Report.Ready);
        orders.ReadByte();
        return orders.ReadSingle();
    }

    private void Do(Walk walk, string deed, Action<Action> check)
    {
        var (report, text) = (Report.Done, "");
        try
        {
            check(() => text = Deeds.Run(deed, walk));
        }
        catch (WalkException failure)
        {
            (report, text) = (Report.Failed, failure.Message);
        }
        reports.Write((byte)report);
        reports.Write(text);
    }
}

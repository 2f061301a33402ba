/*
 * Lets a hook fill and queue a command in one call. A command class implements the IInitiate with
 * as many types as its Initiate has parameters, and the Send of the same arity infers the types
 * from it. The Sends with arguments go through Guard, which calls Initiate and then
 * EmptyCommandAdd.AddCommand inside one try, so a command that couldn't be filled isn't queued.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// A command names the arguments of its Initiate by one of these, so that its hook is one line and can't fail.
public interface IInitiate<T1> { void Initiate(T1 a); }
/// <summary>
/// A class may implement several of these with different arities, as the camera commands do. Two of
/// the same arity would leave Send unable to infer its types.
/// </summary>
public interface IInitiate<T1, T2> { void Initiate(T1 a, T2 b); }
public interface IInitiate<T1, T2, T3> { void Initiate(T1 a, T2 b, T3 c); }
public interface IInitiate<T1, T2, T3, T4> { void Initiate(T1 a, T2 b, T3 c, T4 d); }
public interface IInitiate<T1, T2, T3, T4, T5> { void Initiate(T1 a, T2 b, T3 c, T4 d, T5 e); }
public interface IInitiate<T1, T2, T3, T4, T5, T6> { void Initiate(T1 a, T2 b, T3 c, T4 d, T5 e, T6 f); }
public interface IInitiate<T1, T2, T3, T4, T5, T6, T7> { void Initiate(T1 a, T2 b, T3 c, T4 d, T5 e, T6 f, T7 g); }
public interface IInitiate<T1, T2, T3, T4, T5, T6, T7, T8> { void Initiate(T1 a, T2 b, T3 c, T4 d, T5 e, T6 f, T7 g, T8 h); }
public interface IInitiate<T1, T2, T3, T4, T5, T6, T7, T8, T9> { void Initiate(T1 a, T2 b, T3 c, T4 d, T5 e, T6 f, T7 g, T8 h, T9 i); }

/// <summary>Fills a command and queues it for the running tick. A failure is logged and costs this one event: it never reaches the model.</summary>
public static class CommandSending
{
    /// <summary>
    /// There is nothing to fill, so the command goes straight to the queue, without Guard.
    /// </summary>
    public static void Send(this AbstractLogicCommand command) => EmptyCommandAdd.AddCommand(command);

    public static void Send<T1>(this IInitiate<T1> command, T1 a) => Guard(command, a, static (it, x) => it.Initiate(x));

    /// <summary>
    /// A static lambda can't capture, so the arguments travel in a tuple and no closure is
    /// allocated per event. The wider overloads work alike.
    /// </summary>
    public static void Send<T1, T2>(this IInitiate<T1, T2> command, T1 a, T2 b) =>
        Guard(command, (a, b), static (it, x) => it.Initiate(x.a, x.b));

    public static void Send<T1, T2, T3>(this IInitiate<T1, T2, T3> command, T1 a, T2 b, T3 c) =>
        Guard(command, (a, b, c), static (it, x) => it.Initiate(x.a, x.b, x.c));

    public static void Send<T1, T2, T3, T4>(this IInitiate<T1, T2, T3, T4> command, T1 a, T2 b, T3 c, T4 d) =>
        Guard(command, (a, b, c, d), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d));

    public static void Send<T1, T2, T3, T4, T5>(this IInitiate<T1, T2, T3, T4, T5> command, T1 a, T2 b, T3 c, T4 d, T5 e) =>
        Guard(command, (a, b, c, d, e), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d, x.e));

    public static void Send<T1, T2, T3, T4, T5, T6>(this IInitiate<T1, T2, T3, T4, T5, T6> command, T1 a, T2 b, T3 c, T4 d, T5 e, T6 f) =>
        Guard(command, (a, b, c, d, e, f), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d, x.e, x.f));

    public static void Send<T1, T2, T3, T4, T5, T6, T7>(this IInitiate<T1, T2, T3, T4, T5, T6, T7> command, T1 a, T2 b, T3 c, T4 d, T5 e, T6 f, T7 g) =>
        Guard(command, (a, b, c, d, e, f, g), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d, x.e, x.f, x.g));

    public static void Send<T1, T2, T3, T4, T5, T6, T7, T8>(this IInitiate<T1, T2, T3, T4, T5, T6, T7, T8> command, T1 a, T2 b, T3 c, T4 d, T5 e,
        T6 f, T7 g, T8 h) =>
        Guard(command, (a, b, c, d, e, f, g, h), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d, x.e, x.f, x.g, x.h));

    public static void Send<T1, T2, T3, T4, T5, T6, T7, T8, T9>(this IInitiate<T1, T2, T3, T4, T5, T6, T7, T8, T9> command, T1 a, T2 b, T3 c, T4 d,
        T5 e, T6 f, T7 g, T8 h, T9 i) =>
        Guard(command, (a, b, c, d, e, f, g, h, i), static (it, x) => it.Initiate(x.a, x.b, x.c, x.d, x.e, x.f, x.g, x.h, x.i));

    /// <summary>
    /// Covers the filling and the queueing. CreateCommand and the hook's arguments are evaluated
    /// before this is entered.
    /// </summary>
    private static void Guard<TCommand, TArguments>(TCommand command, TArguments arguments, Action<TCommand, TArguments> initiate) where TCommand : class
    {
        try
        {
            initiate(command, arguments);
            // TCommand is the interface here, which doesn't say that its implementer is a command.
            // The cast through object is checked at run time, and a wrong type ends in the catch
            // below.
            EmptyCommandAdd.AddCommand((AbstractLogicCommand)(object)command);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
    }
}

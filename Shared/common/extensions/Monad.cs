namespace com.stonecrow.extensions;

/// <summary>Applies a function to a value only when there is one. Destroyed objects of a scene count as missing.</summary>
public static class Monad
{
    public static TOut With<TIn, TOut>(this TIn o, Func<TIn, TOut> evaluator) => o.With(evaluator, default(TOut));

    public static TOut With<TIn, TOut>(this TIn o, Func<TIn, TOut> evaluator, TOut defaultValue) =>
        Extensions.IsMissing(o) ? defaultValue : evaluator(o);

    public static TOut With<TIn, TOut>(this IList<TIn> o, int index, Func<TIn, TOut> evaluator) =>
        o != null && o.IsValidIndex(index) ? evaluator(o[index]) : default;
}

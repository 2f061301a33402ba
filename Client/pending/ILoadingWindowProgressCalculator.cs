/*
 * Declares no calculation method, so implementers owe it no code.
 */
namespace Pending;

public interface ILoadingWindowProgressCalculator { }

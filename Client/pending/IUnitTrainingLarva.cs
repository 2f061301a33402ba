/*
 * Sets no requirements for the types that implement it.
 */
namespace Pending;

public interface IUnitTrainingLarva { }

/*
 * Adds a settable speed factor to a timekeeper.
 */
namespace PvCommon.Times;

public interface ISpeedVariableTimekeeper : ITimekeeper
{
    double SpeedRatio { get; set; }
}

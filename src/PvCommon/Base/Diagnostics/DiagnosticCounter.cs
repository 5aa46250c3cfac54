/*
 * Gives Counter a type of its own and adds no behaviour.
 */
using PvCommon.Numerics;

namespace PvCommon.Diagnostics;

public sealed class DiagnosticCounter : Counter;

/*
 * Bases view events on Rx's EventPattern, which compares them by sender and arguments.
 */
using System.Reactive;

namespace PvCommon.UI.Controls;

public class ViewEventPattern<TEventArgs>(object? sender, TEventArgs e) : EventPattern<TEventArgs>(sender, e);

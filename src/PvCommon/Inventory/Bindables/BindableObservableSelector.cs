using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>Reads the observed value. Outside a change there is no sender.</summary>
public delegate TValue BindableObservableSelector<out TValue>(INotifyPropertyChanged source, object? sender);

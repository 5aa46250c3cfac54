using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>Whether a change concerns the observed value.</summary>
public delegate bool BindableObservablePredicate(object? sender, PropertyChangedEventArgs e);

namespace System.Runtime.CompilerServices;

/// <summary>Lets the compiler use records on the old framework that generators must target.</summary>
internal static class IsExternalInit;

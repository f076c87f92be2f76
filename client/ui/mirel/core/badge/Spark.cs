namespace Salon.Client.Mirel.Core;

/// One spark of the burst: direction, speed, size, delay in seconds and initial rotation (angles in radians).
public readonly record struct Spark(double Th, double V, double Size, double Delay, double Spin);
